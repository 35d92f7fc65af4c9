/// <summary>Holds the profile while the program runs.</summary>
public static class UserProfileController
{
    /// <summary>Null before start-up.</summary>
    public static UserProfileData? profile;

    public static void Initialize() => profile = SaveSystem.GetUserProfile();

    [Reset]
    private static void Reset() => profile = null;
}
