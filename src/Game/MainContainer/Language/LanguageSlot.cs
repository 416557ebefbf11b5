using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>One language on its page.</summary>
public sealed class LanguageSlot : Component
{
    /// <summary>Its value in <see cref="Languages"/> plus one.</summary>
    public int LanguageId { get; set; }

    public Skin? Ground { get; set; }
    public SceneObject? Tick { get; set; }

    public void MakeItActive(bool isActive)
    {
        Ground!.IsLit = isActive;
        Tick!.SelfShown = isActive;
    }
}
