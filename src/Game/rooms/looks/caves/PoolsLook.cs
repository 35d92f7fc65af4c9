/*
 * Builds the pieces of the sour springs, each under its attribute's path. The three acid pools are
 * made as water and shine alike; the vent, the drums and the outfall get no light.
 */
using static DecorTemplates;
using static PropTemplates;

/// <summary>Hot springs that have turned sour: green water, steaming vents, sulphur and dumped drums.</summary>
internal static class PoolsLook
{
    /// <summary>
    /// The light needs its class name here, since plain Acid means this method.
    /// </summary>
    [Template("Objects/Pools/Acid")] private static SceneObject Acid() => Water("Objects/Pools/Acid").With(CaveLights.Acid);
    [Template("Objects/Pools/AcidTwins")] private static SceneObject AcidTwins() => Water("Objects/Pools/AcidTwins").With(CaveLights.Acid);
    [Template("Objects/Pools/AcidRound")] private static SceneObject AcidRound() => Water("Objects/Pools/AcidRound").With(CaveLights.Acid);
    [Template("Props/Pools/Vent")] private static SceneObject Vent() => Piece("Pools/Vent", Tall);
    [Template("Props/Pools/Drums")] private static SceneObject Drums() => Piece("Pools/Drums", Low);
    [Template("Objects/Pools/Outfall")] private static SceneObject Outfall() => Hung("Objects/Pools/Outfall");
}
