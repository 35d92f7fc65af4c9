/*
 * Changes the hero's state for tests: protection from damage, death by a chosen cause, the normal
 * map effect and the unlocking of all heroes. Most deaths run through DieOf, which passes the
 * damage type on and returns the text to show. The hotkeys call the same methods as the commands,
 * and show the answers of the two toggles as messages in the game, since the console is closed
 * then. A missing hero or zone manager raises an exception through Needed.
 */
using ZoneGeneration;

namespace Console;

/// <summary>Commands for the hero: god mode, every kind of death, and unlocking the others.</summary>
public sealed class PlayerCommands : CommandSet
{
    /// <summary>
    /// Throws if there is no living component, so the commands that use it need no test of their
    /// own.
    /// </summary>
    private static UnitPlayer Player => Needed(PlayerManager.instancePlayer);

    public static void UnlockAllHeros()
    {
        // The profile must be loaded; callers check that or rely on it. The save follows at once,
        // so the unlocked heroes are on their way to disk without a further command.
        UserProfileController.profile!.globalHeroProgress.UnlockAll();
        Game.SaveGame();
    }

    protected override void Register()
    {
        Talvex.AddCommand("p_godmode", "Immortality ", ToggleGodMode);
        Talvex.AddCommand("p_die", "Die ", PlayerDie);
        Talvex.AddCommand("p_die_acid", "Die of acid", PlayerDieAcid);
        Talvex.AddCommand("p_die_mad", "Die of madness", PlayerDieMad);
        Talvex.AddCommand("p_die_electro", "Die of electrical shock", PlayerDieElectro);
        Talvex.AddCommand("p_die_fire", "Die of fire", PlayerDieFire);
        Talvex.AddCommand("p_die_ice", "Die of ice", PlayerDieIce);
        Talvex.AddCommand("p_die_poison", "Die of poison", PlayerDiePoison);
        Talvex.AddCommand("p_normalMap", "Enable or disable normal map effect", SetActiveNormalMap);
        Talvex.AddCommand("unlock_all_hero", "Unlock all hero", UnlockAllHero);
    }

    protected override void CheckHotkeys()
    {
        // Keys pressed while typing in the console must not act on the hero, and without a zone
        // the methods below would throw.
        if (Talvex.isOpen || ZoneGenerator.Instance == null) return;
        // At most one key acts per frame, in this order. Invisibility can be reached here only by
        // its key, as Register gives it no name.
        if (Devices.WasPressed(Key.F10)) GameUIMessages.DisplayText(ToggleDebugInvisibility(""), Color.White);
        else if (Devices.WasPressed(Key.F11)) GameUIMessages.DisplayText(ToggleGodMode(""), Color.White);
        else if (Devices.WasPressed(Key.F12)) PlayerDie("");
    }

    private static string ToggleDebugInvisibility(string param) => "Invisibility is: " + OnOrOff(Needed(ZoneManager.Instance).ToggleDebugInvisibility());

    private static string ToggleGodMode(string param)
    {
        // Called just for its exception: the flag is static and could be flipped without a hero,
        // which would report a change that nobody is there to feel.
        Needed(PlayerManager.instancePlayer);
        UnitPlayer.debugInvulnerability = !UnitPlayer.debugInvulnerability;
        // Reads the flag after the flip, so the answer names the new state.
        return "Godmode status: " + OnOrOff(UnitPlayer.debugInvulnerability);
    }

    private static string PlayerDie(string param)
    {
        Player.Die();
        return "Player dies";
    }

    private static string PlayerDieAcid(string param) => DieOf(DamageType.Acid, "Player dies of acid");

    private static string PlayerDieMad(string param) => DieOf(DamageType.Mental, "Player dies of madness");

    private static string PlayerDieElectro(string param) => DieOf(DamageType.Electrical, "Player dies of electrical shock");

    private static string PlayerDieFire(string param) => DieOf(DamageType.Fire, "Player dies of fire");

    private static string PlayerDieIce(string param) => DieOf(DamageType.Ice, "Player dies of ice");

    private static string PlayerDiePoison(string param) => DieOf(DamageType.Poison, "Player dies of poison");

    /// <summary>
    /// Unlike the plain death, which calls Die, this goes through DebugDie with the cause. The
    /// answer is returned only if the hero was found.
    /// </summary>
    private static string DieOf(DamageType type, string answer)
    {
        Player.DebugDie(type);
        return answer;
    }

    private static string SetActiveNormalMap(string param)
    {
        // The setting is global and needs no hero, so the command works in the main menu too.
        Config.isEnebleNormalMap = !Config.isEnebleNormalMap;
        return "Normal map " + (Config.isEnebleNormalMap ? "enable" : "disable");
    }

    private static string UnlockAllHero(string param)
    {
        // Must come before UnlockAllHeros, which uses the profile without a test.
        if (UserProfileController.profile == null) return "failed to unlock all heroes. User profile unavailable";
        UnlockAllHeros();
        return Successful;
    }
}
