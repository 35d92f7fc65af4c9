namespace Engine;

/// <summary>What a ray or a moving shape meets.</summary>
/// <param name="point">Where they touch.</param>
/// <param name="normal">Away from what was met; against the way when it began inside.</param>
/// <param name="distance">Travelled until then; 0 when it began inside.</param>
public readonly record struct Hit(Collider collider, Vector2 point, Vector2 normal, float distance);
