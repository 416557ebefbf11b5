/*
 * Builds the round gate, from the lock in its middle to the two seats behind it, and draws all
 * that is seen there. AtRoundGate wires three sets of steps to one close-up: the plate slides off,
 * the seats are filled, the gate rolls away. TowerLock draws and places the four turning parts,
 * using the scale and the coordinates of GateNear, which models the close-up and cuts its
 * pictures. WinterTips reuses both for the pages of help, and also provides the plate that slides.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>
    /// Null until AtRoundGate has run, so nothing may read it earlier.
    /// </summary>
    private Solving stripes = null!;

    /// <summary>It opens for a lighthouse, a battery and a board.</summary>
    private void AtRoundGate()
    {
        var (rolled, waiting) = (animalHouse.Part(WinterGarden.GateOpen).Hidden(), animalHouse.Part(WinterGarden.Animals).Hidden());
        var shut = animalHouse.Part(WinterGarden.Gate);
        var seats = animalHouse.Part(GateNear.SeatsFromAfar, 872, 514).Hidden();
        var gate = ZoomShot(56, shut, GateNear.Ground).Refuses("Pell_L24_FromMemory", NightLight);
        // Three separate sets on one close-up: 34 moves the plate, 28 takes the battery and the
        // board, 39 rolls the gate. Other methods refer to them by these numbers.
        var (flap, fill, roll) = (StepsIn(34, gate), StepsIn(28, gate), StepsIn(39, gate));
        var (wheel, size) = (GateNear.PixelOf(57, 0), TowerLock.Bolt.Width);
        // PixelOf gives the middle of the wheel, and a part is placed by its corner, so half its
        // size comes off both ways. The lock puts its own latch at the same point, and the two
        // pictures coincide.
        gate.Part(TowerLock.Bolt, (int)wheel.X - size / 2, (int)wheel.Y - size / 2);          // stays when the tower has gone
        var tower = new TowerLock();
        stripes = Riddle(8, gate, tower).Tips(16, 10).Recalls("Pell_L24_NoStripes");
        tower.Board.NumberOfClues.Clear();           // who has grown up in it needs no telescope
        var drawing = gate.Part(GateNear.Drawing, 44, 486).Says("Pell_L24_NoStripes");
        tower.Board.OnCompleted.Calls(script.BG6_SolvingTwoCompleted);
        gate.Greets(Line(39), of: stripes).Greets("Pell_L24_TwoSeats");
        var plate = gate.Framed("plate slides up").Part(WinterTips.Front, 0, 0).Hidden();
        // The live lock is swapped at 0 for one flat picture of it, which can be moved as a whole.
        // That slides by 860 from 0.2 to 1.1 and is hidden at 1.15, just before the clip ends at
        // 1.2. The Hides and Shows after the clip name the state that remains.
        flap.Automatic().Sounds(HouseSounds.MetalClang).Plays(1.2f, clip => clip.Hide(stripes, 0).Show(plate).Shift(plate, 0, 860, 0.2f, 1.1f, Engine.Ease.InQuad).Hide(plate, 1.15f)).Hides(stripes).Shows(seats);
        var (round, flat) = (gate.Part(GateNear.RoundIsIn).Hidden(), gate.Part(GateNear.FlatIsIn).Hidden());
        fill.Drop(Battery, GateNear.RoundIsIn).Later().Says(Line(30)).Quietly().SaysFirst("Pell_L24_ColoursFirst").Sounds(HouseSounds.LockNotch).Plays(0.8f, clip => clip.Appear(round, 0.2f, 0.6f)).Started.Calls(script.BG6_OnBatterSet);
        fill.Drop(Board, GateNear.FlatIsIn).Later().Says(Line(31)).Quietly().SaysFirst("Pell_L24_ColoursFirst").Sounds(HouseSounds.LockNotch).Plays(0.8f, clip => clip.Appear(flat, 0.2f, 0.6f)).Started.Calls(script.BG6_OnProccessorSet);

        var inTheGate = animalHouse.Group("in the gate");
        inTheGate.FromAfar(814, 504, 287, round, flat);
        animalHouse.FromAfar(1216, 356, 500, drawing);

        // They look at the wall until somebody sits down with them.
        var turned = animalHouse.Group("with their backs to her");
        var away = turned.Part(WinterGarden.TurnedAway).Hidden();
        // Needs the waiting picture, since BehindTheGate hides it again once the last drop has
        // been collected.
        var animals = BehindTheGate(waiting);
        // Step 29 is sitting down in BehindTheGate. Until then the room shows the animals turned
        // away, which the rolling gate has revealed. Hiding the group takes that picture with it.
        Step(29, 0).Hides(turned).Shows(waiting);
        roll.Automatic().Sounds(WinterSounds.GateRolls).Hides(shut, seats, round, flat, drawing, inTheGate).Shows(animals, rolled, away).ThenCloses();
    }
}

/// <summary>What Maltrave's telescope looks at: a lamp, then white, red and white.</summary>
public sealed class TowerLock() : ShapedLock("1202", LevelManager_24.TowerLockSolved, hint: 138)
{
    /// <summary>
    /// Indexed by part, then by colour in the order of WinterClay.Stripes: four times six pictures.
    /// The digits of the code are read the same way, so it asks for a yellow lamp, then white, red
    /// and white. The lamp's picture is 170 high with its origin at 95, the rings' 130 with theirs
    /// at 65.
    /// </summary>
    private static readonly IReadOnlyList<Painting>[] Parts = [.. Enumerable.Range(0, 4).Select(part => (IReadOnlyList<Painting>)[.. WinterClay.Stripes.Select((_, colour) =>
        Cutout.Of($"tower-{part}-{colour}", 230, part == 0 ? 170 : 130, p => p.PutAt(WinterClay.TowerPart(part, colour).Seen(0, 0), 115, part == 0 ? 95 : 65, GateNear.Size, Footing.Free), brightness: 0.9f))])];

    public static Painting Bolt { get; } = Cutout.Of("wheel-of-the-gate", 190, 190, p => p.PutAt(new Sculpture(c =>
    {
        c.Ring(Brass.Lit(0.1f), default, 6.4f, 1.1f);
        // Each rod crosses the whole wheel, so three of them, at 30, 90 and 150 degrees, make six
        // spokes.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, roll: i * 60 + 30))
                c.Rod(Brass, 0.8f, 0.8f, 0, new(-6, 0, 0), new(6, 0, 0));
        c.Ball(Glaze(Red), new(0, 0, 0.6f), new Vector3(2.4f, 2.4f, 1.6f));
    }).Seen(0, 0), 95, 95, GateNear.Size, Footing.Free), brightness: 0.9f);

    protected override SoundRecipe Turns => HouseSounds.GearTurns;

    protected override Painting Plate => GateNear.Plate;

    protected override (Painting Look, SKPoint Place) Latch => (Bolt, GateNear.PixelOf(57, 0));

    protected override IReadOnlyList<Painting> SidesOf(int part) => Parts[part];

    /// <summary>
    /// The lamp's origin lies at 95 in a picture whose middle is at 85. Moving its place up by 10
    /// pixels, which is 10 / Size in units of clay, brings the lamp itself to PartAt(0).
    /// </summary>
    protected override SKPoint PlaceOf(int part) => GateNear.PixelOf(0, WinterClay.PartAt(part) - (part == 0 ? 10 / GateNear.Size : 0));

    /// <summary>
    /// The 10 undoes the shift in PlaceOf, so the arrows stay level with the lamp.
    /// </summary>
    protected override (SKPoint Back, SKPoint On) ArrowsOf(int part) => (new(-150, part == 0 ? 10 : 0), new(150, part == 0 ? 10 : 0));
}

/// <summary>What the pages of help show in the animal house.</summary>
internal static class WinterTips
{
    public static Painting Gate { get; } = new TowerLock().Solved("tip-tower-in-its-colours", GateNear.Ground, GateNear.Plate);
    /// <summary>
    /// Also the plate that slides away in AtRoundGate, not only a page of help.
    /// </summary>
    public static Painting Front { get; } = new TowerLock().Front("tower-slides-away");
    public static Painting Collar { get; } = new CollarLock().Solved("tip-signs-of-the-collar", CollarDesk.Ground);

    /// <summary>A tower without colours, and which way it is read.</summary>
    public static Painting Tower { get; } = TipPage.Of("tower-without-colours", p =>
    {
        p.PutAt(new Sculpture(c =>
        {
            for (var part = 0; part < 4; part++)
                using (c.At(0, WinterClay.PartAt(part), 0))
                    c.Put(WinterClay.TowerPart(part, 2));
        }).Seen(0, 0), 400, 236, 7, Footing.Free);
        // Downwards, because part 0 is the lamp and the numbers grow towards the foot.
        p.Arrow(540, 70, 540, 380);
    });

    /// <summary>A strip of paper, and where it begins.</summary>
    public static Painting Strip { get; } = TipPage.Of("strip-from-its-clasp", p =>
    {
        p.Form(Paths.Rect(90, 170, 640, 110), Material.Linen, 8);
        p.Form(Paths.Rect(84, 156, 96, 138), Material.Brass, 18);
        p.Cut("padlock", 132, 225, 54, TipPage.Ink);
        for (var i = 0; i < 4; i++)
            p.Text("?", 262 + i * 122, 254, 78, TipPage.Ink);
        p.Arrow(200, 350, 640, 350);
    });
}

/// <summary>Behind the tower are two seats, a round one and a flat one. Each says when somebody sits in it.</summary>
internal sealed class GateNear() : WinterView(930, 470, Size, above: 0, far: 900)
{
    /// <summary>
    /// Pixels to one unit of clay. Cutouts laid over this view must be drawn at the same scale, or
    /// they won't fit the gate behind them.
    /// </summary>
    public const float Size = 9.2f;

    /// <summary>
    /// Lifts the whole gate by one unit, as y grows downwards. Build and PixelOf both add it, so
    /// callers measure from the middle of the gate.
    /// </summary>
    private const float Up = -1;

    /// <summary>
    /// Must stay above the pictures: static initialisers run from top to bottom, and each picture
    /// is taken from this view. SeatsFromAfar needs Ground in the same way.
    /// </summary>
    private static readonly GateNear View = new();
    public static Painting Ground { get; } = View.Background("round-gate-near");
    public static Painting Plate { get; } = View.Part("plate-of-the-tower");
    public static Painting RoundIsIn { get; } = View.Part("round-seat-is-taken");
    public static Painting FlatIsIn { get; } = View.Part("flat-seat-is-taken");

    /// <summary>Somebody small has drawn it, in pencil, and somebody large has hung it up.</summary>
    public static Painting Drawing { get; } = Cutout.Of("lighthouse-by-a-child", 220, 290, p =>
    {
        p.Form(Paths.Rect(12, 14, 192, 256), Material.Linen, 4);
        var pencil = new SKColor(74, 70, 92);
        foreach (var (top, wide) in new[] { (62f, 44f), (98, 56), (138, 66), (178, 76) })
        {
            p.Line(108 - wide / 2, top, 108 + wide / 2, top, pencil, 4);
            p.Line(108 - wide / 2, top, 108 - wide / 2 - 4, top + 40, pencil, 4);
            p.Line(108 + wide / 2, top, 108 + wide / 2 + 4, top + 40, pencil, 4);
        }
        p.Line(84, 62, 108, 36, pencil, 5);
        p.Line(108, 36, 133, 62, pencil, 5);
        for (var i = 0; i < 4; i++)            // a sea
            p.Line(26 + i * 42, 226 + i % 2 * 5, 60 + i * 42, 222 + i % 2 * 5, pencil, 4);
        // Five rays: 1.257 is about a fifth of a full turn in radians.
        for (var i = 0; i < 5; i++)
            p.Line(160, 62, 160 + MathF.Sin(i * 1.257f) * 22, 62 + MathF.Cos(i * 1.257f) * 22, pencil, 4);
        p.Text("S.", 176, 258, 26, new SKColor(150, 92, 206));
        p.Ball(108, 20, 9, Material.Brass);
    }, brightness: 0.86f);

    /// <summary>Over the tower, as soon as that has gone.</summary>
    public static Painting SeatsFromAfar { get; } = Cutout.Of("seats-from-afar", 172, 172, p =>
    {
        const float size = 0.228f;
        using var hole = Paths.Circle(86, 86, 85);
        using var inside = p.Inside(hole);
        // Shifts the copy so that the gate's middle lands on 86, 86. A radius of 85 here is 85 /
        // (0.228 * 9.2), about 40.5 units of clay, so the circle shows little more than the hollow
        // with the seats.
        p.Copy(Ground, 86 - PixelOf(0, 0).X * size, 86 - PixelOf(0, 0).Y * size, size);
    }, brightness: 0.84f);

    public static SKPoint PixelOf(float x, float y) => new(CloseUp.Width / 2f + x * Size, CloseUp.Height / 2f + (y + Up) * Size);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            using var middle = c.At(0, Up, 0);
            c.NearBlock(WinterClay.Enamel, new(0, 0, -14), new(160, 110, 8), 1);
            for (var i = 0; i < 12; i++)
                using (c.At(0, 0, -8, roll: i * 30))
                    c.Rod(Brass.Lit(-0.06f), 2.6f, 3.4f, 0, new(0, -40, 0), new(0, -90, 0));
            c.Ring(Brass, new(0, 0, -8), 43, 3.4f);
            // Turned shapes stand upright on their axis; a nod of 90 degrees makes them face the
            // viewer.
            using (c.At(0, 0, -14, nod: 90))
                c.Turned(WinterClay.Enamel.Lit(-0.55f), "M0 0L40 0L40 -5L0 -5Z", 0.5f);
            using (c.At(-17, 0, -10, nod: 90))         // for something round, as in a bicycle lamp
            {
                c.Turned(Brass, "M0 0L11 0L11 -3L0 -3Z", 0.6f);
                c.Turned(Makings.Dark, "M0 0L8.6 0L8.6 -3.4L0 -3.4Z", 0.4f);
            }
            c.Ball(Material.Copper, new(-17, 0, -6.4f), new Vector3(2, 2, 1));
            c.Block(Brass, new(18, 0, -8), new(26, 18, 4), 1);          // for something flat
            c.Block(Makings.Dark, new(18, 0, -6), new(21, 12.6f, 1.4f), 0.4f);
            for (var i = 0; i < 7; i++)
                c.Block(Material.Copper, new(10.5f + i * 2.5f, 4.6f, -5.2f), new(1.2f, 2.6f, 0.6f), 0.2f);
            foreach (var x in new[] { -17f, 18 })
                c.Ball(WinterClay.Unlit, new(x, -17, -8), new Vector3(2.6f, 2.6f, 1.6f));
        });
        // The names here must match those given to View.Part above, and -17 and 18 are the middles
        // of the two seats in the ground.
        Taken("round-seat-is-taken", -17, c =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Brass.Lit(0.1f), "M0 0L9.4 0L9.4 -1.6L0 -1.6Z", 0.6f);
            c.Sign(WinterClay.Enamel.Lit(-0.3f), "battery-pack", new(0, 0, 2), 9, 0.5f);
        });
        Taken("flat-seat-is-taken", 18, c =>
        {
            c.Block(Brass.Lit(0.1f), new(0, 0, 0.6f), new(23, 14.4f, 1.6f), 0.8f);
            c.Sign(WinterClay.Enamel.Lit(-0.3f), "circuitry", new(0, 0, 1.4f), 10, 0.5f);
        });
        set.Apart("plate-of-the-tower", WinterClay.TowerPlate, 0, Up, -6);

        void Taken(string name, float x, Action<Clay> lid) => set.Apart(name, new(c =>
        {
            // Covers the unlit lamp over the same seat: its z is -5.4 - 2.4 = -7.8, just in front
            // of -8, and it is 2.8 wide against 2.6.
            c.Ball(new(new(110, 255, 160), Grain.None) { Glow = 0.9f }, new(0, -17, -2.4f), new Vector3(2.8f, 2.8f, 1.8f));
            using var there = c.At(0, 0, 0);
            lid(c);
        }), x, Up, -5.4f);
    }
}
