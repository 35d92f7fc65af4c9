/// <summary>Items of which one may lie in a chest or fall from an enemy.</summary>
public sealed class PickableItemGroup : WeightedGroup<PickableItemListPosition>;

/// <summary>Templates of which one may be made.</summary>
public sealed class SceneObjectGroup : WeightedGroup<SceneObjectListPosition>;
