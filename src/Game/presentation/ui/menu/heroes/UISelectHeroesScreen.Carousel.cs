/// <summary>The ring of heroes. It moves on game time, one step at a time.</summary>
public sealed partial class UISelectHeroesScreen
{
    public const float distanceBetweenPortraits = 402;              // units

    private const float timeMoved = .15f;                           // seconds

    private readonly List<UIPortretHero> portrets = [];
    private UIPortretHero currentPortret = null!, nextCurrentPortet = null!;

    /// <summary>The hero who was clicked, until he stands in front.</summary>
    private UIPortretHero? wantedPortret;

    private bool isMove;
    private Vector2 targetMovePoint;
    private float startMoveTime;

    public void ScrollLeft() => StartMoveScroll(+1, isNext: false);

    public void ScrollRight() => StartMoveScroll(-1, isNext: true);

    public void MoveLeft() => ScrollLeft();

    public void MoveRight() => ScrollRight();

    /// <summary>Turns the ring until this hero stands in front, the shorter way round.</summary>
    public void BringForward(UIPortretHero portrait)
    {
        if (isMove) return;
        wantedPortret = portrait;
        MoveTowardsWanted();
    }

    public void StartMoveScroll(int sign, bool isNext)
    {
        if (isMove) return;
        if (!input.isOpen)                                          // an arrow has finished its turn after the hero was chosen
        {
            currentPortret.ShowArrow();
            return;
        }
        isMove = true;
        currentPortret.SmoothDisableArrow();
        targetMovePoint = currentPortret.GetPosition + new Vector2(sign * distanceBetweenPortraits, 0);
        nextCurrentPortet = GetPortret(currentPortret, isNext);
        startMoveTime = Clock.now;
        descriptionPanel.ChangeDiscription(nextCurrentPortet.heroProperty, IsUnlockhero(nextCurrentPortet.heroProperty));
        Offer(nextCurrentPortet.heroProperty);
        UISoundsManager.Instance?.PlaySlide();
    }

    protected override void Frame() => CheckMove();

    private void InputMove(Direction4 direction)
    {
        if (direction is Direction4.Down or Direction4.Right) MoveRight();
        else if (direction is Direction4.Up or Direction4.Left) MoveLeft();
    }

    private void CheckMove()
    {
        if (!isMove) return;
        if (Clock.now > startMoveTime + timeMoved) PutInFront(nextCurrentPortet);
        else currentPortret.SetPosition(targetMovePoint * ((Clock.now - startMoveTime) / timeMoved));
        UpdatePosition();
    }

    private void PutInFront(UIPortretHero portrait)
    {
        isMove = false;
        currentPortret = portrait;
        portrait.SetPosition(Vector2.Zero);
        portrait.ShowArrow();
        selectHero = portrait.heroProperty.heroType;
        if (wantedPortret != null) MoveTowardsWanted();
    }

    private void MoveTowardsWanted()
    {
        float side = wantedPortret!.GetPosition.X;
        if (wantedPortret == currentPortret || !input.isOpen) wantedPortret = null;
        else if (side < 0) MoveLeft();
        else MoveRight();
    }

    private void CheckDestroyPortret()
    {
        foreach (var portrait in portrets) portrait.Object.Destroy();
        portrets.Clear();
    }

    /// <summary>The third and the fourth record change places.</summary>
    private void CreatePortrets()
    {
        var records = HeroPropertyManager.heroesConfig.heroes;
        for (int i = 0; i < records.Length; i++)
        {
            var record = records[i switch { 2 => 3, 3 => 2, _ => i }];
            var portrait = portretTemplate.Make<UIPortretHero>(parentForPortret.Object);
            portrait.Init(this, record, IsUnlockhero(record));
            portrets.Add(portrait);
        }
    }

    private void UpdatePosition()
    {
        int toTheRight = portrets.Count / 2;
        LineUp(toTheRight, isNext: true);
        LineUp(portrets.Count - toTheRight - 1, isNext: false);
    }

    private void LineUp(int count, bool isNext)
    {
        var previous = currentPortret;
        for (int i = 0; i < count; i++)
        {
            var portrait = GetPortret(previous, isNext);
            portrait.SetPosition(previous.GetPosition + new Vector2(isNext ? distanceBetweenPortraits : -distanceBetweenPortraits, 0));
            previous = portrait;
        }
    }

    private UIPortretHero GetPortret(UIPortretHero current, bool isNext) =>
        portrets[(portrets.IndexOf(current) + (isNext ? 1 : portrets.Count - 1)) % portrets.Count];
}
