/*
 * Paints what the corridor camera recorded: one empty grey corridor and a transparent still for
 * each moment, which the story shows over it one after another. Furnish calls Still for each
 * picture; Still runs the drawing through Grey and then adds scan lines, a red mark and the time.
 * Shows places a figure by how far down the corridor he is. The order of Stills, not the names of
 * the parts, decides which line of text goes with which picture.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What the camera in the corridor has seen: a grey picture, and somebody with a hat in it.</summary>
internal sealed class CorridorFilm : Room
{
    private static readonly CorridorFilm View = new();
    public static Painting Ground { get; } = View.Background("corridor-film");

    /// <summary>
    /// The story numbers its texts by place in this list: film-fold is 2, so film-2 goes with text
    /// 3. Insert or move a still and the texts shift with it.
    /// </summary>
    public static IReadOnlyList<Painting> Stills { get; } =
    [
        View.Part("film-0"), View.Part("film-1"), View.Part("film-fold"),
        View.Part("film-2"),
        View.Part("film-3"), View.Part("film-4"), View.Part("film-5"),
    ];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } =
        new(new SKColor(20, 34, 50), Contrast: 0.3f, Bloom: 0.3f, Corners: 0.8f, Grain: 7);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(196, 206, 210), new(160, 172, 180));
        s.OnBack(p =>
        {
            // Fits the close-up's width to the picture. The image stands on the lower edge, and
            // whatever is taller than 1080 is lost at the top.
            const float scale = 1920f / CloseUp.Width;
            // As large as the close-up, and stretched: no such camera sees more.
            using var corridor = CorridorView.Ground.Render(1);
            Grey(p, () => p.Canvas.DrawImage(corridor, SKRect.Create(0, 1080 - CloseUp.Height * scale, 1920, CloseUp.Height * scale),
                new SKSamplingOptions(SKCubicResampler.Mitchell)));
            p.Shining(Paths.Box(SKRect.Create(1920, 1080)), 0.8f);
        });
        // Nobody is in the first one: it adds just the lines, the mark and the time to the
        // corridor.
        Still(s, 0, 10, _ => { });
        // For a distance of 0.2, Shows gives x 1300, y 962 and a scale of 3.82: farther means more
        // to the right, higher and smaller.
        Still(s, 1, 11, p => Shows(p, NightPeople.Burglar(Pose.Run[1] with { Lean = 3, Wind = 4, Look = 26 }).Seen(34), 0.2f));
        Still(s, "fold", 13,
            p => Shows(p,
                NightPeople.Burglar(Pose.Standing with { LeftHand = new(-14, -98, 27), RightHand = new(14, -98, 27), Grip = 0.5f,
            Nod = 16 }, (c, j) =>
        {
            using var pullover = c.At(0, -101, 33, nod: 34, scale: 0.8f);
            c.Put(PensionThings.FoldedPullover);
        }), 0.2f));
        Still(s, 2, 14,
            p => Shows(p,
                NightPeople.Burglar(Pose.Standing with { RightHand = new(26, -112, 26), RightGrip = 0.9f, Look = 24, Nod = 4 },
                    (c, j) =>
        {
            // The can is hung from the fist that the pose yields, so it stays in his hand if
            // RightHand is changed.
            var hand = j.Fist(1);
            using var can = c.At(hand.X + 4, hand.Y + 3, hand.Z + 2, 0, 0, 16);
            c.Turned(Steel, "M0 0L9 0L8 17L0 17Z", 0.5f);
            c.Bend(Steel, 1, 1, 0, new(-6, 2, 0), new(0, -6, 0), new(7, 2, 0));
            c.Bend(Steel, 2, 1.2f, 0, new(8, 13, 0), new(17, 8, 0), new(26, -2, 0));
            c.Ball(Steel, new(27.6f, -3.4f, 0), new Vector3(3, 3, 3));
        }).Seen(40), 0.8f));
        Still(s, 3, 16,
            p => Shows(p,
                NightPeople.Burglar(Pose.Walking with { Lean = 2, Wind = 6, Grip = 0.9f, LeftHand = new(-6, -104, 26),
                    RightHand = new(16, -102, 24),
            Look = 30 }, (c, j) =>
        {
            using var file = c.At(5, -108, 31, 8, 0, -6);
            c.Put(PensionThings.File);
        }).Seen(16), 0.2f));
        // He has seen the camera, and bows.
        Still(s, 4, 17, p => p.Put(NightPeople.Burglar(NightPeople.Bow), 960, 1430, 1190, Footing.Free));
        Still(s, 5, 18, p => Shows(p, NightPeople.Burglar(Pose.Run[0] with { Lean = 10, Wind = 8 }).Seen(62), 0.9f));
    }

    /// <param name="far">How far down the corridor he is: 0 before the second door, 1 at the window.</param>
    private static void Shows(Painter p, Sculpture him, float far) =>
        p.PutAt(him, 1210 + 450 * far, 1010 - 240 * far, 4 - 0.9f * far);

    private static void Still(Scenery s, object name, int minute, Action<Painter> draw) => s.Apart($"film-{name}", p =>
    {
        // The figure alone goes through Grey. Lines, mark and time come after it and keep their
        // colours, so the mark stays red. The minute is written as it is, without a leading zero.
        Grey(p, () => draw(p));
        for (var y = 0; y < 1080; y += 9)
            p.Line(0, y, 1920, y, new(10, 20, 32, 70), 3);
        p.Fill(Paths.Circle(1810, 988, 22), new(214, 84, 74));
        p.Text($"21:{minute}", 1690, 1010, 64, new(226, 240, 240));
    });

    private static void Grey(Painter p, Action draw)
    {
        // Red, green and blue each become 0.3 r + 0.6 g + 0.1 b, and alpha is kept. A colour of
        // (200, 100, 50) turns into 125 in all three. The weights add up to 1, so white stays
        // white.
        using var grey = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0.3f, 0.6f, 0.1f, 0, 0, 0.3f, 0.6f, 0.1f,
            0, 0, 0.3f, 0.6f, 0.1f, 0, 0, 0, 0, 0, 1, 0]) };
        // The layer collects what draw paints, and the filter works when Restore lays it down. So
        // draw has to leave the canvas with as many restores as saves.
        p.Canvas.SaveLayer(grey);
        draw();
        p.Canvas.Restore();
    }
}
