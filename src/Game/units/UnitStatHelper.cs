public static class UnitStatHelper
{
    public const int StatCount = 29;
}
