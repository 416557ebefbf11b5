using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A person or an animal that answers whoever touches it.</summary>
public sealed class Talker : Component;
