namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The pictures of level 1: rooms, close-ups, panels, cut-scenes and icons, in a file each.</summary>
public static partial class Level01Paintings;
