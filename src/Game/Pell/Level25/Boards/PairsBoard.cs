using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_25;

/// <summary>Six things before six people. Whoever has his own again shows his face.</summary>
public sealed class PairsBoard : SwapBoard
{
    /// <summary>In the order of the places.</summary>
    public List<Drawable> Faces = [];

    /// <summary>A thing may also be given to somebody: then it stands before him.</summary>
    internal override void Drop(Vector2 there) => base.Drop(new(there.X, Nodes[0].Object.LocalPosition.Y));

    protected override void Changed()
    {
        base.Changed();
        foreach (var (place, face) in Faces.Index())
            face.Opacity = On(Nodes[place]) is { IsMoving: false } thing && thing.At == thing.Answer ? 1 : 0;
    }
}
