/*
 * Builds the cut scene in which collars ride along a rail while a girl below keeps count, and
 * paints the pictures for it. Parade sets everything up in one go: it places the parts of
 * ParadeView, mostly hidden, and writes moves, sounds and texts onto one clip at absolute seconds.
 * TwoWays keeps the returned object in script.parade, and the clip ends by calling
 * script.ParadeEnds. ParadeView gives each part's name twice, in a static property and in Build,
 * and the two must agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>All collars ride past, and three of them say where everybody went. She counts the small ones on the slate.</summary>
    private SceneObject Parade()
    {
        // In seconds: quiet = 13.4 + 8 * 0.72 + 1.2 = 20.36, last = 24.56, and the whole clip
        // takes 29.56. The 8 has to follow the length of ParadeView.Small, or the dusk and the
        // closing texts lose their place after the count.
        const float run = 0.9f, bird = 4.4f, gorilla = 8.6f, eight = 13.4f, apart = 0.72f, quiet = eight + 8 * apart + 1.2f, last = quiet + 4.2f, seconds = last + 5;
        var (room, clip) = CutScene(ParadeView.Ground, seconds);
        var railing = room.Part(ParadeView.Rail);
        Thing[] strokes = [.. ParadeView.Strokes.Select(stroke => room.Part(stroke).Hidden())];
        Thing[] anybody = [.. ParadeView.Anybody.Select(look => Ride(look))], small = [.. ParadeView.Small.Select(look => Ride(look))];
        var (thin, tyre, guest) = (Ride(ParadeView.Bird), Ride(ParadeView.Gorilla), Ride(ParadeView.Guest));
        Thing[] she = [.. ParadeView.She.Select((look, i) => i == 0 ? room.Part(look) : room.Part(look).Hidden())];
        var dusk = room.Part(ParadeView.Dusk, 0, 0).Hidden();

        clip.At(run - 0.5f, Sound(WorkshopSounds.RailStarts).Play);
        // The seventh collar leaves at 0.9 + 6 * 0.34 + 1.5 = 4.44, just as the next one comes in
        // at 4.4.
        foreach (var (i, collar) in anybody.Index())
            Passes(collar, run + i * 0.34f, 1.5f);
        Passes(thin, bird, 3.2f, stays: 0.9f);
        clip.At(bird + 1, Sound(WorkshopSounds.Thin).Play).At(bird + 1.1f, Hub.ShowAlphaText, Line(35));

        Passes(tyre, gorilla, 4, stays: 0.9f);
        // The rail gives from 9.2 to 10.0, shortly before the collar halts at 10.15, and springs
        // back from 11.4, after the collar has moved on at 11.05.
        clip.At(gorilla + 0.9f, Sound(WorkshopSounds.Heavy).Play).Shift(railing, 0, -16, gorilla + 0.6f, gorilla + 1.4f, Ease.InOutSine).Shift(railing, 0, 0, gorilla + 2.8f, gorilla + 3.4f, Ease.OutBack).At(gorilla + 1.6f, Hub.ShowAlphaText, Line(36));
        Looks(1, gorilla + 0.6f);
        Looks(2, eight - 0.2f);

        foreach (var (i, collar) in small.Index())
        {
            // A ride of 2.6 s without a stay is at its middle after 1.3 s, so each stroke appears
            // as its collar passes the centre: for i = 2 at 14.84 + 1.3 = 16.14. Strokes and Eight
            // are read by the same index and need an entry for each small collar.
            var at = eight + i * apart;
            Passes(collar, at, 2.6f);
            clip.At(at + 1.2f, Sound(WorkshopSounds.Eight[i]).Play).Show(strokes[i], at + 1.3f);
        }
        clip.At(quiet - 0.4f, Hub.ShowAlphaText, Line(37)).Appear(dusk, quiet - 0.2f, quiet + 1.6f).At(quiet + 2.2f, Hub.ShowAlphaText, Line(38));
        Looks(3, quiet + 1);
        // The dusk lifts while the guest's collar slides in. That collar does without Passes,
        // which would carry it off again and hide it.
        clip.Vanish(dusk, last, last + 1);

        // The last one comes alone, and stops.
        clip.Shift(guest, -1300, 0, 0, 0).Show(guest, last).Shift(guest, 0, 0, last, last + 2, Ease.OutQuad).Turn(guest, -9, last + 0.2f, last + 1.4f, Ease.InOutSine).Turn(guest, 6, last + 1.4f, last + 2.2f, Ease.InOutSine).Turn(guest, 0, last + 2.2f, last + 3, Ease.InOutSine)
            .At(last + 1.9f, Sound(WorkshopSounds.Last).Play).At(last + 2.4f, Hub.ShowAlphaText, Line(39));
        Looks(0, last + 1);
        // The black is complete at 29.46, a tenth of a second before ParadeEnds is called.
        clip.Fade(Black, 1, seconds - 0.6f, seconds - 0.1f).At(seconds, script.ParadeEnds);
        return room.Object;

        Thing Ride(Painting look)
        {
            var collar = room.Part(look).Hidden();
            // Moves the pivot to the middle of the top edge, so that turning makes the collar
            // swing from the rail and not spin around its own middle.
            collar.Object.Box!.MovePivot(new(0.5f, 1));
            return collar;
        }

        void Passes(Thing collar, float from, float takes, float stays = 0)
        {
            // The stay sits in the middle of the ride: from 4.4, with 3.2 s and a stay of 0.9, the
            // collar halts at 5.55 and goes on at 6.45. Without a stay both moments coincide, and
            // linear easing carries it through without slowing.
            var (comes, goes) = (from + (takes - stays) / 2, from + (takes + stays) / 2);
            // The collar is parked at -1300 from time 0, while still hidden, so it comes in from
            // outside. The last tilt starts at goes + 0.35, so half of takes - stays must be more
            // than that; the shortest ride here leaves 0.75.
            clip.Shift(collar, -1300, 0, 0, 0).Show(collar, from).Shift(collar, 0, 0, from, comes, stays > 0 ? Ease.OutQuad : Ease.Linear).Shift(collar, 1300, 0, goes, from + takes, stays > 0 ? Ease.InQuad : Ease.Linear).Hide(collar, from + takes)
                .Turn(collar, -7, from, from + 0.1f).Turn(collar, 7, comes - 0.1f, comes + 0.3f, Ease.InOutSine).Turn(collar, -6, goes + 0.35f, from + takes, Ease.InOutSine);
        }

        // The old look goes 0.02 s after the new one comes, so there is no moment without her. All
        // other looks are hidden, whichever was visible, so no call depends on the one before.
        void Looks(int how, float at)
        {
            foreach (var (i, look) in she.Index())
                if (i == how)
                    clip.Show(look, at);
                else
                    clip.Hide(look, at + 0.02f);
        }
    }
}

/// <summary>Under the rail, where its lamp is. Velmira looks up.</summary>
internal sealed class ParadeView() : WideSet(centimetre: 14, above: 0, far: 330)
{
    /// <summary>
    /// Shared by the rail and by Rides, so that collars and rail move together when this changes.
    /// </summary>
    private const float RailY = -28;

    private static readonly Material Slate = new(new(66, 58, 88), Grain.Stone, 1, 0.3f), Chalk = new(new(240, 234, 220), Grain.None);

    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and those below
    /// already call View.
    /// </summary>
    private static readonly ParadeView View = new();
    public static Painting Ground { get; } = View.Background("under-the-rail");
    public static Painting Rail { get; } = View.Part("rail-from-below");
    public static Painting[] Anybody { get; } = [.. Enumerable.Range(0, 7).Select(i => View.Part($"anybodys-collar-{i}"))];
    public static Painting Bird { get; } = View.Part("birds-collar-rides");
    public static Painting Gorilla { get; } = View.Part("gorillas-collar-rides");
    public static Painting[] Small { get; } = [.. Enumerable.Range(0, 8).Select(i => View.Part($"arm-collar-rides-{i}"))];
    public static Painting Guest { get; } = View.Part("guests-collar-rides");
    public static Painting[] Strokes { get; } = [.. Enumerable.Range(0, 8).Select(i => View.Part($"stroke-{i}"))];

    /// <summary>Curious; small beside a tyre; counting; and when she has counted.</summary>
    public static Painting[] She { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"velmira-looks-{i}"))];

    /// <summary>It grows dark around her.</summary>
    public static Painting Dusk { get; } = Cutout.Of("dusk-of-the-parade", 1920, 1080, p =>
    {
        using var all = Paths.Box(new(0, 0, 1920, 1080));
        // Clear at the centre, alpha 60 at 375 pixels and 216 from about 1062 outwards, where
        // Clamp holds the last colour.
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(1440, 660), 1250, [new SKColor(30, 16, 60, 0), new SKColor(30, 16, 60, 60), new SKColor(24, 12, 54, 216)], [0, 0.3f, 0.85f], SKShaderTileMode.Clamp) };
        p.Canvas.DrawPath(all, paint);
    }, brightness: 1);

    protected override Finish Finish { get; } = new(new SKColor(50, 26, 90), Contrast: 0.26f, Bloom: 0.6f, Corners: 0.6f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(104, 90, 136), new(84, 72, 118));
        s.Lamp(760, 60, 900, new(255, 208, 132), 1.7f, reach: 1000, size: 80);
        s.Lamp(1900, 900, 700, new(128, 150, 236), 0.5f, reach: 700, size: 90);
        s.OnBack(p => p.Fill(Whole, new(58, 42, 92)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 22;
        set.Wall(Night, 0, 70, -52, 260, 150, 15, 3);
        set.Shape(c =>        // the rail comes back behind, with everybody else
        {
            c.Bend(Brass, 1.4f, 1.4f, 0, new(-110, -20, -34), new(-40, -25, -38), new(30, -21, -36), new(110, -26, -34));
            // Turn and roll are spread by remainders of the index, so the row looks uneven yet
            // comes out the same each time: i = 2 gives x -66, turn 40 + 46 % 30 = 56 and roll 14
            // % 9 - 4 = 1.
            for (var i = 0; i < 13; i++)
                using (c.At(i * 16 - 98, -21.4f - MathF.Sin(i * 0.7f) * 1.4f, -36, 40 + i * 23 % 30, 0, i * 7 % 9 - 4))
                    c.Band(Night.Lit(0.1f + i % 3 * 0.06f), 5 + i * 7 % 5 * 1.4f, 3, 0.8f, Brass.Lit(-0.4f));
        });
        set.Shape(c =>        // a slate for whoever counts collars
        {
            c.Block(Bench, new(16, 23, -18), new(42, 25, 2), 1);
            c.Block(Slate, new(16, 23, -17.2f), new(38, 21, 2), 0.6f);
        });
        for (var i = 0; i < 8; i++)
        {
            // The whole-number division i / 4 opens a gap after the fourth stroke: i = 3 stands at
            // 7.5 and i = 4 at 12, where neighbours are otherwise 2.3 apart.
            var x = i * 2.3f + i / 4 * 2.2f + 0.6f;
            set.Apart($"stroke-{i}", new(c => c.Bend(Chalk, 0.6f, 0.5f, 0, new(0.4f, -6, 0), new(0, 0, 0), new(-0.5f, 6, 0))), x, 23, -15.8f, 0, 0, i * 5 % 4 - 2);
        }
        set.Apart("rail-from-below", new(c => c.Bend(Brass, 2, 2, 0, new(-90, 1, 0), new(-40, -1, 0), new(0, 0, 0), new(40, -1, 0), new(90, 1, 0))), 0, RailY - 2.6f, 0);
        for (var i = 0; i < 7; i++)
            Rides(set, $"anybodys-collar-{i}", Anybodys(i * 2 + 1), 44);
        Rides(set, "birds-collar-rides", BirdsCollar, 24);
        Rides(set, "gorillas-collar-rides", GorillasCollar, 22, 1.16f);
        for (var i = 0; i < 8; i++)
            Rides(set, $"arm-collar-rides-{i}", ArmCollar, 30);
        Rides(set, "guests-collar-rides", GuestsCollar, 34);

        // The order is what Looks counts by: 0 at the start and the end, 1 under the heavy collar,
        // 2 while counting, 3 afterwards.
        Pose[] looks =
        [
            Pose.Standing with { Look = -22, Nod = -14, Tilt = -4, Face = Feeling.Surprised },
            Pose.Standing with { Look = -18, Nod = -10, Tilt = 12, Lean = -5, Face = Feeling.Surprised },
            Pose.Standing with { Look = -26, Nod = -10, LeftHand = new(-27, -143, 16), LeftGrip = 0.85f, Face = Feeling.Calm },
            Pose.Standing with { Look = -8, Nod = 16, Tilt = 4, Face = Feeling.Worried },
        ];
        foreach (var (i, look) in looks.Index())
            set.Apart($"velmira-looks-{i}", Puppets.Velmira.In(look, (c, pose) =>
            {
                // Measured from the fist, so the chalk follows when the pose is changed.
                if (i == 2)
                    c.Rod(Chalk, 1.1f, 1.1f, 0, pose.Fist(-1) + new Vector3(-1, -2, 3), pose.Fist(-1) + new Vector3(-5, -6, 2));
            }), 47, 168, 14, -14);
    }

    /// <summary>Of its true size, in the middle of the light.</summary>
    private static void Rides(Set set, string name, Sculpture collar, float turn, float size = 2) => set.Apart(name, collar, -18, RailY, 0, turn, scale: size);
}
