using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys;

/// <summary>Three small lamps: as many burn as the level pays now, or as there are mistakes left.</summary>
public sealed class PayLamps : Component
{
    private const float Seconds = 0.35f, Apart = 0.08f, SaySeconds = 5;

    private int lit;
    private bool hasSaid;

    /// <summary>The light of each lamp, over its dark glass.</summary>
    public List<Image> Lights { get; set; } = [];

    /// <summary>They come on one after the other, and go out like a blown candle. The first that does so says why.</summary>
    /// <param name="isTold">The player knows why.</param>
    public void Show(int count, bool isTold = false)
    {
        for (var i = 0; i < Lights.Count; i++)
        {
            if (i < count == i < lit)
                continue;
            var light = Lights[i];
            light.Object.KillTweens();
            light.Object.LocalScale = new(1);
            if (i < count)
                light.FadeTo(1, Seconds).After(Apart * i);
            else
                light.FadeTo(0, Seconds);
            light.Object.PunchScale(0.25f, Seconds, 1);
        }
        if (count < lit && !isTold && !hasSaid && Object.IsShown && Object.Get<Tip>() is { } tip)
        {
            hasSaid = true;
            tip.Say(SaySeconds);
        }
        lit = count;
    }
}
