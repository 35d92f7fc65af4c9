/// <summary>The game-play actions; each is named like its member.</summary>
public enum InputActionType
{
    LeftMove = 0, UpMove = 1, RightMove = 2, DownMove = 3, LeftShoot = 4, UpShoot = 5, RightShoot = 6, DownShoot = 7,
    Reload = 8, Use = 9, SwapWeapon = 10, Ability1 = 11, Ability2 = 12, Ability3 = 13, Belt1 = 14, Belt2 = 15, Belt3 = 16, Belt4 = 17,
    Inventory = 18, Escape = 19, Help = 20, Map = 21, ZoomIn = 22, ZoomOut = 23, Mouse1 = 24, Mouse2 = 25, MouseScroll = 26,
    Legend = 27, Jump = 28, SelectRoom = 29,
}

/// <summary>What a key hint tells about. The first four and the last are actions of the menus.</summary>
public enum ActionDescriptionInputType
{
    Use = 0, Back = 1, Space = 2, Apply = 3, Spell1 = 4, Spell2 = 5, Spell3 = 6, MoveLeft = 7, FireLeft = 8, Reload = 9, UseItem = 10,
    Inventory = 11, Map = 12, Help = 13, ZoomIn = 14, ZoomOut = 15, Legend = 16, Jump = 17, SelectRoom = 18, Toggle = 19,
}
