/*
 * Handles feeding the film to the hatch and draws the hatch itself. AtHatch lays out the room's
 * areas: dropping the film on Hatch.Mouth plays a clip that turns tin into capsule and then shows
 * the tubes area, which opens a puzzle whose solving calls the script. FilmArrived later hides the
 * close-up and the tubes, leaving the fed hatch. Hatch models the scene in solid shapes and keeps
 * tin and capsule as separate parts, so that the clip can swap them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtHatch()
    {
        var fed = records.Part(RecordsRoom.HatchFed).Hidden();
        var place = SKRectI.Create(1180, 550, 136, 160);
        // Lies on the same rectangle as the zoom area made next, so it is what answers there once
        // FilmArrived has hidden that one.
        records.Area("hatch, fed", place).Says("Pell_L7_HatchFed");
        var hatch = ZoomShot(25, records.Area("tube hatch", place), Hatch.Ground);
        var feed = StepsIn(25, hatch);
        var film = hatch.Part(Hatch.HatchFilm).Hidden();
        var capsule = hatch.Part(Hatch.HatchCapsule).Hidden();
        tubes = hatch.Area("capsule in its tube", 250, 100, 760, 640).Hidden();
        // The tin is there by 0.2 s, shrinks until 0.8 s and fades from 0.6 s. The capsule appears
        // at 0.8 s, just when the tin is gone, which leaves 0.5 s of the 1.3 s to see it.
        feed.Drop(Film, Hatch.Mouth).Says(Line(22)).Sounds(ClinicSounds.Gulp)
            .Plays(1.3f, clip => clip.Appear(film, until: 0.2f).Scale(film, 0.3f, 0.3f, 0.8f, Ease.InQuad)
                .Vanish(film, 0.6f, 0.8f).Appear(capsule, 0.8f))
            .Shows(tubes, fed).Completed.Says("Pell_L7_Capsule");
        var flight = Puzzle(2, tubes, Hatch.Ground, new TubesBoard()).Allows(moves: 20)
            .Tips("Pell_L7_Hint_Tubes", "Pell_L7_Hint_Tubes_2");
        flight.Says(flight.Manager.OnPuzzleOpened, "Pell_L7_Hint_Tubes")
            .Solved.Calls(script.OnPuzzleCompletedBG4);
        script.FilmArrived.Hides(hatch, tubes);
    }
}

/// <summary>A hatch for films, and the tubes behind it. It looks hungry.</summary>
internal sealed class Hatch() : SmallSet(ClinicLight.Records, centimetre: 15, above: 6, far: 90)
{
    public static readonly SKRectI Mouth = SKRectI.Create(330, 210, 600, 470);

    /// <summary>
    /// Must stay above the paintings: static initializers run in the order of the text, and each
    /// painting below asks View for itself.
    /// </summary>
    private static readonly Hatch View = new();
    public static Painting Ground { get; } = View.Background("hatch");
    public static Painting HatchFilm { get; } = View.Part("hatch-film");
    public static Painting HatchCapsule { get; } = View.Part("hatch-capsule");

    protected override void Build(Set set)
    {
        var brass = Material.Brass.Lit(-0.04f);
        set.Shape(c =>          // the steel round the hole
        {
            // The plates leave a hole: the side ones begin 20 from the middle (37 less half of
            // 34), the others end at -17 and 21. The lips and the tube are therefore centred on y
            // = 3, not on 0.
            foreach (var x in new[] { -37f, 37 })
                c.Block(ClinicLight.Enamelled(new(108, 150, 158)), new(x, 0, -2), new(34, 70, 3), 1);
            foreach (var y in new[] { -29f, 33 })
                c.Block(ClinicLight.Enamelled(new(118, 160, 166)), new(0, y, -2), new(40, 24, 3), 1);
            foreach (var x in new[] { -25f, 25, -44, 44 })
                foreach (var y in new[] { -24f, 0, 25 })
                    c.Ball(brass, new(x, y, 0), 1.1f);
        });
        set.Shape(c =>          // it goes a long way back
        {
            // Eight rings, 6 apart, from -4 back to -46. Steel ones alternate with dark ones and
            // lose light with depth, from -0.34 at the first to -0.7 at the seventh, and the dark
            // disc at -56 closes the end.
            for (var i = 0; i < 8; i++)
                c.Ring(i % 2 == 0 ? ClinicLight.Steel.Lit(-0.34f - i * 0.06f) : Makings.Dark, new(0, 3, -4 - i * 6), 19, 3.6f);
            c.Ball(Makings.Dark, new(0, 3, -56), new Vector3(17, 17, 1));
            foreach (var x in new[] { -5f, 5 })
                c.Rod(ClinicLight.Steel.Lit(0.1f), 0.8f, 0.8f, 0, new(x, 17, 6), new(x, 17, -50));
        });
        set.Shape(c =>          // lips, riveted to the wall
        {
            using (c.At(0, 3, 0, nod: 90))
                c.Turned(Makings.Glaze(new(214, 84, 66)), "M18 -2L25.4 -2L25.4 1.6L18 1.6Z", 0.6f);
            for (var i = 0; i < 12; i++)
            {
                // The half step puts the first rivet at 15 degrees and the others 30 apart. Their
                // radius of 22.6 lies between the lips' edges at 18 and 25.4.
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 6);
                c.Ball(brass, new(sin * 22.6f, 3 + cos * 22.6f, 2.2f), new Vector3(1.3f, 1.3f, 0.9f));
            }
            c.Ring(brass, new(0, 3, 2.4f), 18.4f, 1.7f);
            Eyes(c, new(240, 178, 74));
        });
        set.Apart("hatch-film", ClinicItems.FilmTin(4), 0, 16, 5, scale: 1.4f);
        set.Apart("hatch-capsule", new(c =>
        {
            using (c.At(0, 9, -2, roll: 90))
            {
                c.Turned(Material.Brass.Lit(0.1f), "M0 -13L4.6 -13L6.6 -10L6.6 10L4.6 13L0 13Z", 1);
                foreach (var y in new[] { -9f, 9 })
                    c.Hoop(Material.Leather, y, 6.5f, 0.9f);
            }
            using (c.At(0, 16.6f, -2))
                c.Put(ClinicItems.FilmTin(4));
            // Same places as the amber eyes of the set but 1.6 further forward, so the green ones
            // cover them as soon as this part is shown.
            using (c.At(0, 0, 1.6f))
                Eyes(c, new(110, 226, 140));
        }), 0, 0, 0);
    }

    /// <summary>Amber while it waits, green when it has something to send.</summary>
    private static void Eyes(Clay c, SKColor light)
    {
        foreach (var x in new[] { -30f, 30 })
        {
            c.Ring(Material.Brass, new(x, -18, 1), 3.6f, 1);
            c.Ball(Makings.Glaze(light) with { Glow = 0.7f }, new(x, -18, 1.4f), new Vector3(3, 3, 2));
        }
    }

    /// <summary>A film in a felt-lined capsule.</summary>
    internal static void Capsule(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        p.Sculpt(0, 0, (c, plan) =>
        {
            using (c.At(0, 0, 0, roll: 90))
                c.Turned(Material.Brass.Lit(0.12f), "M0 -4.9L1.4 -4.8L2.5 -3.6L2.5 3.6L1.4 4.8L0 4.9Z", 0.3f);
            foreach (var side in AnimalParts.Sides)
                using (c.At(side * 3, 0, 0, roll: 90))
                    c.Hoop(Makings.Glaze(new(206, 66, 54)), 0, 2.6f, 0.5f);
            c.Block(Makings.White, new(0, 0, 2.4f), new(4, 3.4f, 1.2f), 0.5f);
        });
        // Drawn after the sculpture, so that the number lies on the white label; the placing above
        // still holds and scales it too.
        p.Text("04", 0, 11, 28, new(60, 54, 74));
    }
}
