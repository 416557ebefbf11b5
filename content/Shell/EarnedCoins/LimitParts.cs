using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.EarnedCoins;

internal static class LimitParts
{
    private const float Height = 56;

    /// <summary>A plate with the lives and the play time of toys. Hidden until an installation has toys that take them.</summary>
    /// <param name="tellsRefill">Adds how long it is until there is more.</param>
    public static PlayLimits Limits(this SceneObject parent, bool tellsRefill = false)
    {
        var plate = parent.Surface(Skins.NightPlate).Sized(tellsRefill ? 400 : 170, Height).Object;
        var row = plate.Row(12, new(16, 0, 16, 0), Align.Center).Filling();
        var limits = plate.Add<PlayLimits>();
        (limits.Lives, limits.LifeText) = Part(Signs.Heart, Colour.Hex("#EE6468"), 30);
        (limits.Time, limits.TimeText) = Part(Signs.Watch, Palette.Brass100, 84);
        if (tellsRefill)
            (_, limits.RefillText) = Part(Signs.Again, Palette.Moon, 112);
        plate.Hide();
        return limits;

        (SceneObject, Label) Part(string sign, Colour colour, float width)
        {
            var part = row.Row(8, align: Align.Center).Sized(width + 38, Height);
            part.Symbol(sign, colour).Sized(30, 30);
            return (part, part.Write("", TextStyles.Figure.At(24), colour).Sized(width, Height));
        }
    }
}
