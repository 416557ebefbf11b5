namespace BrindleCove.Engine;

/// <summary>What the pointer looks like. It tells what a click would do.</summary>
public enum PointerLook { Arrow, Hand, Grip, Lens, Speech, WayUp, WayRight, WayDown, WayLeft }
