using BrindleCove.Engine;

namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>Rises for a moment where something has fizzed away.</summary>
public sealed class Foam : Component
{
    private const float Seconds = 0.35f;

    protected override void Enabled() => After(Seconds, Object.Require<Particles>().Stop);
}
