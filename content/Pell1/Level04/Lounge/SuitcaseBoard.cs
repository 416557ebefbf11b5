/*
 * Sets up a Tower of Hanoi with four places and five pieces of luggage. Arrange lays the painted
 * ground, the notice with the rule and the four slots, then stacks all pieces at the door and
 * tells each its number, height, start and goal. The moves themselves belong to LuggageBoard.
 * Places ties it together: slots, goal outline and start take their points from it, and the index
 * into it is what a piece knows as Home and Answer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The next guest's luggage stands before the door. All of it goes onto the trolley, the trunk first.</summary>
public sealed class SuitcaseBoard : PuzzleDesign
{
    /// <summary>
    /// Pictures, glows, goal outlines and stacking heights all use this, so the luggage keeps
    /// fitting together when it changes.
    /// </summary>
    private const float Scale = 0.92f;

    /// <summary>The door, a bench, the carpet, and the trolley: the goal.</summary>
    private static readonly SKPoint[] Places = [new(180, 716), new(480, 660), new(780, 760), new(1080, 700)];

    private static Sculpture Bench { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-12f, -4f), (12, -4), (-12, 4), (12, 4) })
            using (c.At(x, 0, z))
                c.Turned(HotelMaterials.Mahogany.Lit(0.2f), "M0 0L0.7 0L1.2 -2L0.8 -4L1.3 -9L0 -9Z", 0.3f);
        c.Block(HotelMaterials.Plush.Lit(0.1f), new(0, -10, 0), new(28.6f, 3, 12), 1.3f);
        for (var i = -5; i <= 5; i++)
            c.Ball(HotelMaterials.Gold, new(i * 2.5f, -9, 6), 0.4f);
    });

    private static Sculpture Rug { get; } = new(c =>
    {
        c.Block(Makings.Cloth(new(150, 180, 214)), new(0, -0.4f, 0), new(25, 0.8f, 26), 0.4f);
        c.Block(Makings.Cloth(new(72, 98, 164)), new(0, -0.7f, 0), new(22, 0.8f, 22), 0.4f);
        for (var i = 0; i < 15; i++)
            foreach (var side in new[] { -1, 1 })
                c.Rod(Makings.Cloth(new(226, 220, 200)), 0.25f, 0.25f, 0, new(side * 12, -0.3f, i * 1.8f - 12.6f), new(side * 13.6f, -0.3f, i * 1.8f - 12.6f));
    });

    private static Sculpture Trolley { get; } = new(c =>
    {
        // Centre and radius are both 1.9, so the wheels just touch the floor.
        foreach (var (x, z) in new[] { (-13f, -5f), (13, -5), (-13, 5), (13, 5) })
            c.Ball(new(new(84, 82, 104), Grain.None, 1, 0, 0.4f), new(x, -1.9f, z), new Vector3(1.9f, 1.9f, 1));
        c.Block(HotelMaterials.Gold, new(0, -4.4f, 0), new(33, 1.5f, 14), 0.6f);
        c.Block(HotelMaterials.Plush.Lit(0.1f), new(0, -5.8f, 0), new(31.6f, 1.6f, 12.6f), 0.7f);
        // A half circle of 25 points with radius 14.6: it starts at (-14.6, -46), is highest at
        // (0, -60.6) for i = 12 and ends at (14.6, -46). The posts join it at both ends.
        var arch = Enumerable.Range(0, 25).Select(i => MathF.SinCos(i * MathF.PI / 24))
            .Select(way => new Vector3(-14.6f * way.Cos, -46 - 14.6f * way.Sin, -4));
        c.Rod(HotelMaterials.Gold, 0.8f, 0.8f, 0, [new(-14.6f, -5, -4), .. arch, new(14.6f, -5, -4)]);
        c.Ball(HotelMaterials.Gold, new(0, -62, -4), 1.5f);
    });

    private static Painting Ground { get; } = BoardPlate.Of("suitcase-board-ground", HotelLight.Lounge, p =>
    {
        p.Papered(new SKRect(0, 0, 1260, 640), HotelMaterials.LoungePaper.Lit(0.2f), 150);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 9;
            var wood = HotelMaterials.NightWood.Lit(0.24f) with { Grain = Grain.None, IsMatt = true };
            // The boards are 14 apart but 13.8 wide, which leaves a seam of 0.2, and their tone
            // repeats after three.
            for (var i = 0; i < 9; i++)
                c.NearBlock(wood.Lit(i % 3 * 0.05f), new(i * 14 - 56, 21.4f, 40), new(13.8f, 3, 84), 0.3f);
            plan.Slab(c, wood.Lit(0.1f), new SKRect(-20, 560, 1280, 628), -2, 1.4f, 0.5f);
            plan.Slab(c, wood.Lit(0.2f), new SKRect(-20, 548, 1280, 566), -2, 2.4f, 0.6f);
            // The plan turns picture points into places in the sculpture. The frame is centred on
            // x 180, like the door's number, its lamp and Places[0].
            plan.Slab(c, HotelMaterials.Gold, new SKRect(44, 96, 316, 630), -2, 2, 0.8f);
            c.Door(HotelMaterials.Cherry.Lit(0.16f), plan.At(296, 628, 2.6f), 1, 23.2f, 51, 0, panels: 3, HotelMaterials.Gold);
            c.Raise(HotelMaterials.Gold.Lit(0.2f), "48", plan.At(180, 222, 5.6f), 8, 1);
            c.Bend(HotelMaterials.Gold, 0.6f, 0.6f, 0, plan.At(180, 90, 0), plan.At(180, 20, 5), plan.At(180, 40, 8));
            using (plan.From(c, 180, 56, 8))
                c.Turned(new(new(255, 222, 150), Grain.None) { Glow = 0.7f }, "M0 2L4.4 2L2.4 -2.4L0 -2.4Z", 0.3f);
        });
        // The index is also the number of the animal, so the first three of Trophies hang here.
        foreach (var (i, x) in new[] { 470f, 620, 770 }.Index())
            Trophies.Shield(p, i, x, 450, 0.5f);
        // The x values repeat those of Places 1 to 3. Move a place and its furniture must move
        // with it.
        foreach (var (thing, x, ground) in new[] { (Bench, 480f, 786f), (Rug, 780, 796), (Trolley, 1080, 792) })
        {
            var seen = thing.Seen(above: 14);
            p.Put(seen, x, ground, seen.High(10));
        }
        var foot = Places[3].Y;
        for (var piece = 1; piece <= 5; piece++)       // how it should stand in the end
        {
            var (width, height) = SizeOf(piece);
            using var outline =
                Paths.Box(Paths.Rect(Places[3].X - width / 2f + 5, foot - height + 5, width - 10, height - 10), 10);
            p.Line(outline, new SKColor(226, 236, 246).Fade(0.4f), 3);
            // The next piece stands 6 lower than the full height, so that they overlap: one 100
            // high lifts the next by 94. The pieces get the same 6 off their Height in Arrange,
            // and outline and stack drift apart if only one is changed.
            foot -= height - 6;
        }
        p.Later(q => q.Glow(1080, 420, 300, new(255, 206, 130), 0.16f));
    });

    /// <summary>A notice of the hotel: small on large, never the other way round.</summary>
    private static Painting Rule { get; } = Cutout.Piece("suitcase-board-rule", 400, 190, p =>
    {
        p.Plate(new SKRect(12, 8, 388, 176), HotelMaterials.Gold.Lit(-0.1f), 14, 5);
        p.Form(new SKRect(24, 20, 376, 164), HotelMaterials.Enamel.Lit(0.1f), 8);
        foreach (var (x, isRight) in new[] { (112f, true), (288, false) })
        {
            // Both values are where the piece stands. On the right way the hat is at 101, above
            // the trunk's 146; on the wrong one the trunk is at 105, on top of the hat.
            var (trunk, hat) = isRight ? (146f, 101f) : (105, 146);
            p.Put(Luggage.Piece(1), x, trunk, 50, Footing.Free);
            p.Put(new Prop(Luggage.Piece(5)) { Turn = isRight ? 0 : 8 }, x, hat, 46, Footing.Free);
            p.Line(Paths.Parse(isRight ? "M-16 0L-4 13L18 -14" : "M-14 -14L14 14M14 -14L-14 14", x + 62, 44),
                isRight ? new(64, 150, 80) : new(196, 50, 46), 9);
        }
    }, brightness: 0.9f);

    protected override void Arrange()
    {
        Put(Ground);
        var board = Field.Add<LuggageBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_4.SuitcaseBoardSolved,
            Audio(InterfaceSounds.WoodKnock, HouseSounds.Cloth, HouseSounds.LockNotch), Use(HouseSounds.ShipBell));
        board.Rule = Put("rule", Rule, new(620, 230)).Object;
        for (var i = 0; i < Places.Length; i++)
            Spot($"place {i}", Places[i], 10).Add<Slot>();
        // Finds the places by name, so they must exist already. The area reaches 500 up to take in
        // a whole stack. It is 290 wide and the places are 300 apart, so neighbours keep 10
        // between them.
        for (var i = 0; i < Places.Length; i++)
            Grip(board.Object.Child($"place {i}")!, new SKRectI(-140, -500, 150, 60));
        // The smallest first: whoever asks what stands in a place is told what lies on top.
        var pieces = new[] { 5, 4, 3, 2,
            1 }.Select(number =>
                (Number: number, Object: Put($"piece {number}", Picture(number), Places[0], takesHits: true).Object))
            .ToList();
        // The list is complete by now, so all five pictures are in place before the first piece
        // gets its part and its glow.
        foreach (var (number, item) in pieces)
        {
            // Everything starts at place 0, the door, and belongs on place 3, the trolley. Number
            // 1 is the lowest of the stack, 5 the top.
            var piece = item.Add<LuggagePiece>();
            (piece.Number, piece.Height, piece.Home, piece.Answer) =
                (number, Luggage.Piece(number).Bounds.Height * Scale - 6, 0, 3);
            Glows(piece, Glow(number));
        }
    }

    /// <summary>
    /// Cuts off fractions, as a picture needs whole pixels: 101 wide gives 92.92 and becomes 92.
    /// </summary>
    private static (int Width, int Height) SizeOf(int number) =>
        ((int)(Luggage.Piece(number).Bounds.Width * Scale), (int)(Luggage.Piece(number).Bounds.Height * Scale));

    /// <summary>
    /// The canvas already has the reduced size, so the piece must be drawn with the same scale or
    /// it would run over the edge.
    /// </summary>
    private static Painting Picture(int number) =>
        Cutout.Piece($"suitcase-board-{number}", SizeOf(number).Width, SizeOf(number).Height, p =>
    {
        using var place = p.At(0, 0, 0, Scale);
        Luggage.Piece(number).Draw(p);
    }, brightness: 0.95f);

    private static Painting Glow(int number) =>
        Cutout.Piece($"suitcase-board-glow-{number}", SizeOf(number).Width, SizeOf(number).Height, p =>
    {
        // As large as the picture itself, so it covers the piece exactly. The line is set inwards
        // to leave room for its thickness of 7.
        using var edge = Paths.Box(Paths.Rect(4, 8, SizeOf(number).Width - 8, SizeOf(number).Height - 12), 12);
        p.Line(edge, new(255, 226, 140), 7);
        p.Shining(Paths.Box(new SKRect(0, 0, SizeOf(number).Width, SizeOf(number).Height)));
    }, brightness: 1);
}
