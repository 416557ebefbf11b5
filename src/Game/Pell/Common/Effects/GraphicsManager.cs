using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Turns what is only there to look at on and off.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class GraphicsManager : Component
{
    public List<Animator> EffectAnimationControllers = [];
    public List<SceneObject> ParticleEffectObjects = [];

    [Runtime]
    public bool ShowGraphicalEffects
    {
        get;
        set
        {
            field = value;
            EffectAnimationControllers.ForEach(effect => effect.IsOn = value);
            ParticleEffectObjects.ForEach(effect => effect.SelfShown = value);
        }
    }

    public void ChangeShowGraphicalEffects() => ShowGraphicalEffects = !ShowGraphicalEffects;

    protected override void Enabled() => ShowGraphicalEffects = true;
}
