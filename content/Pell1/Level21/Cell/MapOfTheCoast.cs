/*
 * Drives the inspection panel of a map that is unfolded, held against the sun and turned over to
 * show a second picture. MapOfTheCoast builds the folded and open sheet with a pencil inside, and
 * prepares a sunlit group that the script holds. TheMapTurns adds two clicks to that: the first
 * lifts the sheet to the light, the second flips it, colours the back and changes the music.
 * MapPanel paints every layer on one shared Sheet rectangle, so that the layers cover each other
 * exactly when they are swapped.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>It has a pencil in its folds. On the shore the sun falls through it, and it can be turned over.</summary>
    private void MapOfTheCoast()
    {
        var sheet = InnerPanel(5, Map, MapPanel.Ground);
        // Two separate sequences: unfolding runs on its own steps, and looking through the sheet
        // does not wait for it in this code.
        var (unfold, look) = (StepsIn(22, sheet), StepsIn(23, sheet));
        var open = sheet.Part(MapPanel.Open).Hidden();
        var pencil = sheet.Collectable(Pencil, MapPanel.Pencil).Hidden();
        pencil.Taken.Says(Line(6));
        var folded = sheet.Part(MapPanel.Folded);
        // The open sheet starts to appear at 0.1 while the folded one fades until 0.4, so the two
        // overlap. The pencil comes only after the folded map is gone.
        unfold.Click(folded).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Appear(open, 0.1f, 0.5f).Vanish(folded, until: 0.4f).Appear(pencil, 0.4f));

        var shoreSun = sheet.Group("sun");
        shoreSun.Hidden();
        // The group stays hidden here and its object goes to the script, which holds the switch
        // for it. The edge inside it starts the look sequence, so that sequence cannot begin
        // before the group is shown.
        script.sunOnMap = shoreSun.Object;
        shoreSun.Part(MapPanel.OnTheSand);
        // The painted curl is a small triangle, so the touch area is widened to the whole sheet.
        var edge = shoreSun.Part(MapPanel.Edge).AlsoTouchedAt(MapPanel.Place);
        TheMapTurns(sheet, look, edge);
    }

    /// <summary>The strange mountain runs the other way round, colour flows into the lines, and it is home.</summary>
    private void TheMapTurns(Place sheet, StepSequence look, Thing edge)
    {
        // The parts are made from back to front: sun, fingers, sheet, back, hands. Keep that
        // order, since the fingers belong behind the paper and the thumbs before it.
        var sky = sheet.Part(MapPanel.Sun).Hidden();
        var fingers = sheet.Part(MapPanel.Fingers).Hidden();
        var front = sheet.Part(MapPanel.AgainstTheSun).Hidden();
        // A group, so that paper, lines, washes and pencil marks can be squeezed and widened as
        // one while the washes still appear one by one.
        var back = sheet.Group("back of the map");
        back.Hidden();
        var paper = back.Part(MapPanel.Back).Says(Line(69));
        back.Part(MapPanel.Lines);
        // The spread runs the lazy Select once and keeps the results. The things hidden here are
        // therefore the same ones that the clip reveals later.
        Thing[] washes = [.. MapPanel.Washes.Select(wash => back.Part(wash).Hidden())];
        var pencilled = back.Part(MapPanel.Pencilled).Hidden();
        var hands = sheet.Part(MapPanel.Hands).Hidden();
        var corner = sheet.Area("corner of the map", MapPanel.Place).Hidden();

        var (backwards, forwards) = (Tune(FortMusic.ShoreBackwards), Tune(FortMusic.ShoreForwards).Hidden());
        // The edge gives way to corner, which covers the same place. The next click on the sheet
        // thus reaches the second step.
        look.Click(edge).Sounds(HouseSounds.Paper).Plays(1.6f, clip => clip.Appear(sky, until: 0.8f).Appear(front, 0.2f, 0.9f).Appear(fingers, 0.2f, 0.7f).Appear(hands, 0.2f, 0.7f)).Hides(edge).Shows(corner).Started.Says(Line(48));
        var turned = look.Click(corner).Plays(8, clip =>
        {
            // The front narrows until 0.9 and the back takes over at that moment, already squeezed
            // by the scale with until: 0. The height of 1.04 makes the sheet swell slightly in
            // mid-turn.
            clip.Scale(front, new Vector2(0.02f, 1.04f), 0.2f, 0.9f, Ease.InQuad).Hide(front, 0.9f).Show(back.Object, 0.9f)
                .Scale(back.Object, new Vector2(0.02f, 1.04f), until: 0).Scale(back.Object, 1, 0.9f, 1.7f, Ease.OutQuad).At(2.4f, Sound(FourNotes.Telephone).Play);
            // Each wash takes 1.1 seconds and starts 0.62 after the one before, so neighbours
            // overlap. Wash 3 runs from 4.16 to 5.26. Up to six washes finish before the pencil
            // marks at 6.9; more than eight would outlast the clip of 8 seconds.
            foreach (var (i, wash) in washes.Index())
                clip.Appear(wash, 2.3f + i * 0.62f, 3.4f + i * 0.62f);
            clip.Appear(pencilled, 6.9f, 7.6f);
        }).Sounds(HouseSounds.Paper).Hides(corner, backwards).Shows(forwards);
        // Reported when the turn starts, not when it ends, so the clue counts before the eight
        // seconds are over.
        turned.Started.Calls(script.Mapinner_Clueviewed);
        turned.Started.Says(Line(49));
        turned.Completed.Says(Line(50));
    }

    /// <summary>Music of the shore that gives way to another one.</summary>
    private Thing Tune(SoundRecipe piece)
    {
        // The tiny area on the shore serves as a handle: the music hangs under it, so hiding or
        // showing the area switches the tune, with a fade of two seconds.
        var tune = shore.Area(piece.Name, 0, 0, 1, 1);
        Music(piece, fadeSeconds: 2).SetParent(tune, keepPlace: false);
        return tune;
    }
}

/// <summary>A coast as one sees it from the sea. It says nothing of its back.</summary>
internal sealed class MapPanel() : CloseUp(CellView.Light)
{
    /// <summary>
    /// Takes its size from HomeFromTheSea.Sheet, because OnSheet only moves that drawing and does
    /// not scale it.
    /// </summary>
    private static readonly SKRect Sheet = SKRect.Create(190, 104, HomeFromTheSea.Sheet.Width, HomeFromTheSea.Sheet.Height);
    private static readonly Material Paper = new(new(234, 220, 186), Grain.Paper, 1, 0.8f);

    /// <summary>Where the open sheet lies.</summary>
    public static SKRectI Place { get; } = SKRectI.Round(Sheet);

    private static readonly MapPanel View = new();
    public static Painting Ground { get; } = View.Background("map-panel");
    public static Painting Folded { get; } = View.Part("map-folded");
    public static Painting Open { get; } = View.Part("map-open");
    public static Painting Pencil { get; } = View.Part("pencil-in-the-folds");
    public static Painting OnTheSand { get; } = View.Part("map-on-the-sand");
    public static Painting Edge { get; } = View.Part("edge-in-the-sun");
    public static Painting Sun { get; } = View.Part("sun-behind-the-map");
    public static Painting AgainstTheSun { get; } = View.Part("map-against-the-sun");
    public static Painting Fingers { get; } = View.Part("fingers-behind-the-map");
    public static Painting Hands { get; } = View.Part("hands-on-the-map");
    public static Painting Back { get; } = View.Part("back-of-the-map");
    public static Painting Lines { get; } = View.Part("lines-of-home");
    public static Painting Pencilled { get; } = View.Part("three-stones-in-pencil");
    /// <summary>
    /// The names are built in the same way as in Behind; the two patterns have to change together.
    /// </summary>
    public static Painting[] Washes { get; } = [.. HomeFromTheSea.Washes.Select(wash => View.Part($"wash-{wash.Name}"))];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Copy(GlassPanel.Ground, 0, 0, 1);
            Shine(p, Whole, 0.9f);
            p.Fill(Whole, new SKColor(60, 50, 90).Fade(0.3f));
        });
        s.Apart("map-folded", p => p.PutAt(CellFinds.Map.Seen(0, 0), 640, 640, 32, Footing.Lying));
        s.Apart("map-open", p => Front(p, Sheet));
        s.Apart("pencil-in-the-folds", p => p.Put(new Prop(CellFinds.Pencil) { Turn = 74 }, 690, 640, 210, Footing.Lying));
        s.Apart("map-on-the-sand", p =>
        {
            p.Fill(Whole, new(226, 200, 158));
            p.Shape(Whole, new(new(232, 206, 162), Grain.Stone, 1, 0.8f), depth: 0.2f);
            p.Put(Finds.Shell, 1160, 210, 110, Footing.Lying);
            p.Put(Finds.Crab, 100, 800, 110, Footing.Lying);
            Front(p, Sheet);
        });
        s.Apart("edge-in-the-sun", p =>
        {
            using var curl = Paths.Polygon(new(Sheet.Right - 190, Sheet.Top), new(Sheet.Right - 130, Sheet.Top + 150), new(Sheet.Right, Sheet.Top + 170));
            p.Shadow(curl, 14);
            p.Blend(curl, new SKPoint(Sheet.Right - 190, Sheet.Top), new SKPoint(Sheet.Right, Sheet.Top + 170), new(255, 236, 180), new(255, 250, 226), new(236, 206, 150));
            p.Later(q => q.Glow(Sheet.Right - 110, Sheet.Top + 96, 150, new(255, 214, 120), 0.6f));
        });
        AgainstTheLight(s);
        Behind(s);
    }

    /// <summary>The sheet stands before the sun, and its lines glow.</summary>
    private static void AgainstTheLight(Scenery s)
    {
        s.Apart("sun-behind-the-map", p =>
        {
            p.Blend(Whole, new(92, 164, 212), new(176, 212, 216), new(252, 226, 176));
            Shine(p, Whole, 1);
            p.Later(q =>
            {
                // Eighteen rays stand a step of about 0.35 radians apart, and each is 0.1 wide.
                // Ray 0 spans 0.1 to 0.2, measured from straight down. The Plus blend adds their
                // light to the sky.
                for (var i = 0; i < 18; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18 + 0.1f);
                    var (across, up) = MathF.SinCos(i * MathF.Tau / 18 + 0.2f);
                    using var ray = Paths.Polygon(new(630, 400), new(630 + sin * 1100, 400 + cos * 1100), new(630 + across * 1100, 400 + up * 1100));
                    using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus, Color = new SKColor(255, 220, 140).Fade(0.14f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
                    q.Canvas.DrawPath(ray, paint);
                }
                q.Glow(630, 400, 760, new(255, 214, 130), 0.5f);
            });
        });
        s.Apart("map-against-the-sun", p =>
        {
            Lit(p, isBack: false);
            // With the origin at the right edge and x flipped, the coast runs from right to left,
            // as it is seen from the front. Number is drawn after this block so that its digits
            // are not mirrored.
            using (p.At(Sheet.Right, Sheet.Top))
            {
                p.Canvas.Scale(-1, 1);
                using (p.Tinted(new(255, 226, 176)))
                    HomeFromTheSea.Coast(p);
                using var faint = new SKPaint { Color = SKColors.White.Fade(0.16f) };
                // The layer fades the finished town as a whole, so strokes that overlap do not
                // come out stronger than the rest.
                p.Canvas.SaveLayer(faint);        // something is on its back
                HomeFromTheSea.Town(p);
                p.Canvas.Restore();
            }
            Number(p);
        });
        Both(s, "fingers-behind-the-map", FourFingers);
        Both(s, "hands-on-the-map", Thumb);
    }

    /// <summary>
    /// Draws one right hand twice. Side 1 puts it at x 1066; side -1 puts it at 194 and flips it
    /// into a left hand.
    /// </summary>
    private static void Both(Scenery s, string name, Sculpture right) => s.Apart(name, p =>
    {
        foreach (var side in AnimalParts.Sides)
            using (p.At(630 + side * 436, 650))
            {
                p.Canvas.Scale(side, 1);
                p.PutAt(right, 0, 0, 12, Footing.Free);
            }
    });

    private static void Behind(Scenery s)
    {
        s.Apart("back-of-the-map", p => Lit(p, isBack: true));
        foreach (var (name, paint) in HomeFromTheSea.Washes)
            s.Apart($"wash-{name}", p => OnSheet(p, q =>
            {
                paint(q);
                Shine(q, HomeFromTheSea.Sheet, 0.8f);
            }));
        s.Apart("lines-of-home", p => OnSheet(p, q =>
        {
            using var picture = q.Inside(HomeFromTheSea.Picture);
            using (var town = HomeFromTheSea.Before())
            {
                // The coast is kept out of the outline from Before. Restore lifts that clip again,
                // or the town would be cut away by its own outline.
                q.Canvas.Save();
                q.Canvas.ClipPath(town, SKClipOperation.Difference, antialias: true);
                HomeFromTheSea.Coast(q);
                q.Canvas.Restore();
            }
            HomeFromTheSea.Town(q);
        }));
        s.Apart("three-stones-in-pencil", p => OnSheet(p, HomeFromTheSea.Pencilled));
    }

    /// <summary>
    /// Moves the origin to the corner of the sheet and clips to it, so draw works in the sheet's
    /// own coordinates. Both are undone in reverse order on return.
    /// </summary>
    private static void OnSheet(Painter p, Action<Painter> draw)
    {
        using var place = p.At(Sheet.Left, Sheet.Top);
        using var inside = p.Inside(HomeFromTheSea.Sheet);
        draw(p);
    }

    /// <summary>
    /// Folds and Number measure from the Sheet field, so the rectangle passed in has to be that
    /// one.
    /// </summary>
    private static void Front(Painter p, SKRect sheet)
    {
        p.Shadow(sheet, 10);
        p.Shape(sheet, Paper);
        Folds(p);
        using (p.At(sheet.Right, sheet.Top))
        {
            p.Canvas.Scale(-1, 1);
            HomeFromTheSea.Coast(p);
        }
        Number(p);
        p.Raise(sheet, 1.4f, strength: 0.6f);
    }

    /// <summary>48, with an arrow to the pea.</summary>
    private static void Number(Painter p)
    {
        var ink = new SKColor(170, 62, 50);
        p.Text("48", Sheet.Left + 760, Sheet.Top + 92, 84, ink, by: Writing.OldHand);
        using var arrow = Paths.Parse("M708 76C690 70 676 72 660 80M674 66L658 81L680 88", Sheet.Left, Sheet.Top);
        p.Line(arrow, ink, 4);
    }

    private static void Lit(Painter p, bool isBack)
    {
        p.Shape(Sheet, Paper.Of(new(255, 232, 178)), depth: 0.1f);
        // For the back, x becomes Left + Right - x, so the creases and stains change sides as on a
        // real sheet. The ring at Left + 110 then shows at Right - 110.
        using (p.At(isBack ? Sheet.Left + Sheet.Right : 0, 0))
        {
            p.Canvas.Scale(isBack ? -1 : 1, 1);
            Folds(p);
        }
        Shine(p, Sheet, 0.85f);
        p.Later(q =>
        {
            using var inside = q.Inside(Sheet);
            q.Glow(630, 400, 330, new(255, 214, 130), 0.4f);
        });
    }

    private static void Folds(Painter p)
    {
        var crease = new SKColor(150, 116, 76).Fade(0.4f);
        for (var i = 1; i < 4; i++)
            p.Line(Sheet.Left + Sheet.Width * i / 4, Sheet.Top, Sheet.Left + Sheet.Width * i / 4, Sheet.Bottom, crease, 3);
        p.Line(Sheet.Left, Sheet.MidY, Sheet.Right, Sheet.MidY, crease, 3);
        using var foot = Paths.Circle(Sheet.Left + 110, Sheet.Bottom - 130, 46);        // of a table
        p.Line(foot, crease, 5);
        using var grease = Paths.Oval(Paths.Rect(Sheet.Left - 40, Sheet.Bottom - 210, 120, 260));
        // The grease oval starts 40 left of the sheet and ends 50 below it. The clip cuts off what
        // would fall on the background.
        using var inside = p.Inside(Sheet);
        p.SoftFill(grease, new SKColor(196, 140, 60).Fade(0.34f), 14);
    }

    private static void Shine(Painter p, SKRect area, float amount)
    {
        using var path = Paths.Box(area);
        p.Shining(path, amount);
    }

    private static readonly Material Skin = Makings.Glaze(new(238, 184, 148)) with { Gloss = 0.1f }, Sleeve = Makings.Cloth(new(206, 150, 74));

    /// <summary>Hers, as she sees them: what is before the sheet, and what holds it from behind.</summary>
    private static Sculpture Thumb { get; } = new(c =>
    {
        c.Ball(Skin, new(7.4f, 6, -1), new Vector3(5, 6, 3));
        c.Rod(Skin, 3.4f, 3.2f, 2, new(9, 9, -1), new(12, 15, -1));
        c.Bend(Skin, 2.5f, 1.9f, 1.6f, new(7, 7.4f, 1), new(3.6f, 5, 2), new(0, 2, 2.2f), new(-3.6f, 0.6f, 2));
        c.Ball(Skin.Lit(0.24f), new(-3.8f, 0.2f, 3.6f), new Vector3(1.5f, 1.2f, 0.6f));
        c.Bend(Sleeve, 5.2f, 7, 0, new(11, 14, -1), new(15, 22, -1), new(21, 32, -2));
        c.Bend(Sleeve.Lit(-0.2f), 5.9f, 6, 0, new(10.7f, 13.4f, -1), new(11.8f, 15.6f, -1));
    });

    private static Sculpture FourFingers { get; } = new(c =>
    {
        // The fingers sit about 3.2 apart at negative z, behind the paper, and each is a shade
        // darker than the last.
        for (var i = 0; i < 4; i++)
            c.Bend(Skin.Lit(-0.03f * i), 1.9f, 1.5f, 0, new(8, 5 + i, -3), new(5, i * 3.2f - 5, -3.4f), new(1.6f, i * 3.4f - 6, -3.6f), new(-4, i * 3.2f - 5, -3.6f));
    });
}
