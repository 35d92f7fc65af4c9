/// <summary>One pin of the chapter map. Its point stands on its position.</summary>
public sealed class UIPin : Component
{
    private const int Width = 15, Height = 17, PointHeight = 2;     // pixels
    private const string activeIco = "Travel/Pin_Current";

    public static event Action<UIPin>? OnClickPin;

    /// <summary>Raised when the pin that was chosen last is pressed again.</summary>
    public static event Action? OnSubmitPin;

    private static UIPin? chosen;

    public string id = "";
    public List<string> connections = [];
    public MissionMap? misisonMap;

    public required Button button;

    /// <summary>The knot where threads begin.</summary>
    public required Image connectionIco;

    /// <summary>Holds the pictures that lie beside the pin.</summary>
    public required SceneObject evidence;

    private Image pinImage = null!;
    private SelectionCorners corners = null!;
    private string baseIco = "";

    public Vector2 place { get => button.rect.anchoredPosition; set => button.rect.anchoredPosition = value; }

    /// <summary>The result has no evidence.</summary>
    public PinProperty getProperty => new() { id = id, connections = connections, ico = baseIco, position = place };

    public static UIPin Make(SceneObject map)
    {
        var foot = new Vector2(.5f, (float)PointHeight / Height);
        var button = map.Element<Button>("Pin", made =>
        {
            made.rect.pivot = foot;
            made.rect.Put(0, 0, Width, Height);
            made.Object.Add<Image>(area => area.color = Color.Transparent);
        });
        var own = button.Object;
        var pin = own.Add(new UIPin
        {
            button = button,
            connectionIco = Widgets.Mark(own, "Travel/Knot", 0, 0, foot),
            evidence = UIPinEvidence.Make(own).Object,
        });
        pin.pinImage = Widgets.Mark(own, "", 0, 0, foot);
        pin.corners = SelectionCorners.Make(own);
        button.Clicked += pin.Press;
        button.StateChanged += state => pin.ShowAsCurrent(state is WidgetState.Selected or WidgetState.Pressed);
        return pin;
    }

    public void Init(PinProperty property, SceneObject evidenceContainer, MissionMap? missionMap)
    {
        connectionIco.enabled = false;
        baseIco = property.ico;
        ShowAsCurrent(false);
        place = property.position;
        id = property.id;
        connections = property.connections;
        misisonMap = missionMap;
    }

    /// <summary>The evidence moves into the container, where it lies below all threads and pins.</summary>
    public void SetActivePin(bool isActive, SceneObject evidenceConteiner)
    {
        if (evidence.parent != evidenceConteiner) evidence.SetParent(evidenceConteiner, keepPlace: false);
        evidence.SetActive(isActive);
        Object.SetActive(isActive);
    }

    public void ShowAsCurrent(bool isCurrent)
    {
        pinImage.sprite = isCurrent ? activeIco : baseIco;
        corners.Object.SetActive(isCurrent);
    }

    private void Press()
    {
        if (chosen == this) OnSubmitPin?.Invoke();
        chosen = this;
        OnClickPin?.Invoke(this);
    }

    [Reset]
    private static void Reset()
    {
        OnClickPin = null;
        OnSubmitPin = null;
        chosen = null;
    }
}
