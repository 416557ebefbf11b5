namespace BrindleCove.Engine;

/// <summary>Where content goes that is smaller than its room. <see cref="Fill"/> makes it as large.</summary>
public enum Align { Start, Center, End, Fill }
