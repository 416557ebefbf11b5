using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_11;

/// <summary>The clasp of the violet bag: with each right knob one more umbrella stands as it does in the cloakroom.</summary>
public sealed class ClaspLock : OrderBoard
{
    public List<Drawable> Umbrellas = [];

    protected override void Changed()
    {
        for (var i = 0; i < Umbrellas.Count; i++)
            Umbrellas[i].Opacity = IsWon || i < Right ? 1 : 0;
    }
}
