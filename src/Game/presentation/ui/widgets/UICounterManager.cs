/// <summary>Shows a whole number on wheels, one picture for each decimal digit.</summary>
public sealed class UICounterManager : Component
{
    private const int WheelWidth = 9, WheelHeight = 13, Base = 10;

    public readonly string[] allImages = [.. Enumerable.Range(0, Base).Select(digit => "Ui/Wheel_" + digit)];

    /// <summary>The first shows the ones, the second the tens.</summary>
    public required Image[] digitSprites;

    private int maxCount;

    public int digitCount => digitSprites.Length;

    public static UICounterManager Make(SceneObject parent, int x, int y, int digitCount = 3)
    {
        var own = parent.Element("Counter", rect => rect.Put(x, y, digitCount * WheelWidth, WheelHeight));
        var wheels = Enumerable.Range(1, digitCount).Select(place => Widgets.Picture(own, "", (digitCount - place) * WheelWidth, 0, WheelWidth, WheelHeight));
        var counter = own.Add(new UICounterManager { digitSprites = [.. wheels] });
        counter.Initialize();
        counter.DisplayNumber(0);
        return counter;
    }

    public void Initialize() => maxCount = GetMaxCount();

    public int GetMaxCount() => (int)Math.Pow(Base, digitCount) - 1;

    /// <summary>A number that doesn't fit is shown as the nearest one that does.</summary>
    public void DisplayNumber(int n)
    {
        n = Math.Clamp(n, 0, maxCount);
        for (int digitIndex = 0; digitIndex < digitCount; digitIndex++, n /= Base) DisplayDigit(digitIndex, n % Base);
    }

    public void DisplayDigit(int digitIndex, int digitValue)
    {
        if (digitIndex < 0 || digitIndex >= digitCount) Log.Error("Counter.DisplayDigit: wrong digit index");
        else if (digitValue is < 0 or >= Base) Log.Error("Counter.DisplayDigit: wrong digit value");
        else digitSprites[digitIndex].sprite = allImages[digitValue];
    }
}
