/*
 * Plays the arrival of a lit cabin on its cable, eight seconds long, and calls the script at its
 * end. CabinArrives paints the night as a ground and keeps the cabin and its candlelight as parts
 * of their own, so that ElevenCandlesArrive can move the two as one. Parts are found by name: what
 * Build or Air sets apart under a name is what View.Part asks for.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>A cabin comes out of the dark like a birthday cake with a roof. She blows out nothing.</summary>
    private SceneObject ElevenCandlesArrive()
    {
        const float seconds = 8;
        var (stage, clip) = CutScene(CabinArrives.Ground, seconds);
        // Cabin and glow share this group, so scale, shift and swing carry the light along with
        // the walls.
        var cabin = stage.Framed("on the cable").Group("cabin");
        cabin.Part(CabinArrives.Cabin);
        cabin.Part(CabinArrives.Candles);
        // It starts at a tenth of its size and 900 to the side, and both moves end at 5.6 seconds,
        // where the clang sounds and the swing dies down: 3, then -1.6, then 0 at second 7. Black
        // is full at 7.9 and goes back to 0 at 8, together with the call to the script.
        clip.At(0.1f, Sound(StorySounds.Cable).Play).Scale(cabin, 0.1f, 0, 0).Shift(cabin, -900, 39, 0, 0).Scale(cabin, 1, 0, 5.6f, Ease.InOutSine).Shift(cabin, 0, 0, 0, 5.6f, Ease.InOutSine)
            .Turn(cabin, 0, 5.6f, 5.6f).Turn(cabin, 3, 5.6f, 6, Ease.InOutSine).Turn(cabin, -1.6f, 6, 6.5f, Ease.InOutSine).Turn(cabin, 0, 6.5f, 7, Ease.InOutSine).At(5.6f, Sound(HouseSounds.MetalClang).Play)
            .Fade(Black, 1, seconds - 0.7f, seconds - 0.1f).Fade(Black, 0, seconds, seconds).At(seconds, script.VelmiraEntered);
        return stage.Object;
    }
}

/// <summary>A night with one cable in it. Far below lies the cove.</summary>
internal sealed class CabinArrives() : WideSet(centimetre: 3, above: -2, far: 900)
{
    private const float Floor = 176;

    /// <summary>
    /// Must stand above the paintings: static initialisers run from top to bottom, and the ones
    /// below already use View.
    /// </summary>
    private static readonly CabinArrives View = new();
    public static Painting Ground { get; } = View.Background("cable-in-the-dark");
    public static Painting Cabin { get; } = View.Part("cabin-comes-up");

    /// <summary>
    /// The cut-out is centred on the glow painted in Air: 440 + 440 = 880 and 190 + 440 = 630. With
    /// a radius of 420 the glow keeps 20 to spare on each side, so move or widen both together.
    /// </summary>
    public static Painting Candles { get; } = View.Part("cake-light-comes-up", SKRectI.Create(440, 190, 880, 880));

    protected override Finish Finish { get; } = new(new SKColor(14, 18, 76), Contrast: 0.2f, Bloom: 0.7f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(110, 118, 170), new(90, 84, 130));
        s.Lamp(960, 560, 330, new(255, 204, 112), 1, reach: 800, size: 80);
        s.Lamp(200, -200, 1200, new(190, 206, 255), 0.6f, reach: 3600, size: 200);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 860), new(8, 10, 46), new(18, 26, 86), new(42, 54, 132));
            p.Stars(new SKRect(0, 0, 1920, 800), 420, p.Dice(Whole));
            p.Blend(new SKRect(0, 860, 1920, 1080), new(40, 50, 116), new(12, 18, 58));
            var dice = p.Dice(new SKRect(0, 860, 1920, 1080));
            for (var i = 0; i < 40; i++)                                    // lamps of a town that has gone to bed late
            {
                var (x, y) = (260 + i * 17, 880 + dice.Between(0, 46));
                p.Fill(new SKRect(x, y, x + 4, y + 4), new SKColor(255, 210, 130).Fade(dice.Between(0.3f, 0.9f)));
            }
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c => c.Rod(Makings.Steel.Lit(-0.2f), 1.8f, 1.8f, 0, new(-1500, 292, -750), new(0, Floor - CableCabin.Cable + 4, 0), new(700, -338, 350)));
        set.Apart("cabin-comes-up", new(c =>
        {
            using (c.At(50, -CableCabin.Floor, 0, 10))
                c.Put(Puppets.Velmira.In(Pose.Standing with { Look = -26, Nod = 10, Face = Feeling.Calm }));
            using (c.At(-16, -114, 26, scale: 1.4f))
                c.Put(CableCabin.CakeAlight);
            // The table top lies at -114, the height at which the cake was set down above.
            c.Turned(Makings.Walnut, "M0 -16L12 -16L4 -22L4 -108L26 -110L26 -114L0 -114Z", 0.6f);       // it has a table of its own
            c.Put(CableCabin.Shut);
        }), 0, Floor, 0, -26);
    }

    protected override void Air(Scenery s) => s.Apart("cake-light-comes-up", p => p.Later(q =>
    {
        q.Glow(880, 630, 420, new(255, 186, 90), 0.95f);
    }));
}
