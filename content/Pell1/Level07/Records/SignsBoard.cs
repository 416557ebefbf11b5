/*
 * Builds the puzzle on the box's lid: nine cards on a square of three by three places, with a lamp
 * for each row and column. Arrange puts down the plate, gives the Manager its sounds and lamps,
 * and then adds the cards, each with the place it starts from and the place it belongs to. Places
 * are numbered 0 to 8, row by row, and PlaceOf and LampOf turn numbers into points for the plate
 * as well as for the pieces on it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>The lid of the steel box: nine signs that change places, and a lamp for each line.</summary>
public sealed class SignsBoard : SolvingDesign
{
    /// <summary>
    /// A step is 10 more than a tile, which is the gap between neighbours.
    /// </summary>
    private const int Size = 176, Step = 186;

    /// <summary>Where each lies at first. The right order is that of <see cref="ClinicItems.Signs"/>.</summary>
    internal static readonly string[] Mixed =
        ["sheep", "sailboat", "bed", "moon", "feather", "candle-light", "round-star", "key", "owl"];

    /// <summary>
    /// Centre of place 0, from which all places and lamps are counted. It stands above Plate
    /// because static fields are set in order and Plate's painter reads it.
    /// </summary>
    private static readonly SKPoint Corner = new(424, 222);

    private static readonly Painting Plate = BoardPlate.Of("signs-board-plate", ClinicLight.Records, p =>
    {
        var lid = new SKRect(180, 20, 1080, 840);
        p.Shadow(lid.Shrink(6), 16, 0.7f, 36);
        p.Sculpt((c, plan) =>
        {
            var paint = ClinicLight.Enamelled(new(226, 170, 84));
            plan.Slab(c, paint, lid, -1, 2.6f, 1.4f);
            plan.Screws(c, lid, 34, 12, 2.7f);
            plan.Tray(c, paint.Lit(0.14f), new SKRect(Corner.X - 124, Corner.Y - 124, Corner.X + 2 * Step + 124, Corner.Y + 2 * Step + 124), 18, Makings.Glaze(new(48, 72, 104)));
            for (var line = 0; line < 6; line++)
                plan.Socket(c, Material.Brass, LampOf(line).X, LampOf(line).Y, 19, 3.2f, Makings.Glaze(new(84, 74, 86)));
        });
        p.Swallow(990, 120, 90, new(150, 70, 50), 3);
    });

    private static readonly Painting Light = Cutout.Piece("signs-board-light", 120, 120, p =>
    {
        p.Ball(60, 60, 20, new(new(130, 250, 160), Grain.None, Gloss: 0.5f));
        p.Later(q => q.Glow(60, 60, 56, new(120, 255, 160), 0.9f));
    }, brightness: 1);

    protected override void Arrange()
    {
        Put(Plate).TakesHits = true;
        var board = Field.Add<Manager>();
        (board.AudioManager, board.WinSound) =
            (Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var i = 0; i < 9; i++)
            Node($"place {i}", PlaceOf(i));
        for (var line = 0; line < 6; line++)
            board.Lights.Add(Unlit($"line {line}", Light, LampOf(line)));
        for (var i = 0; i < 9; i++)
        {
            var sign = Mixed[i];
            // Answer is the sign's index in the right order. Mixed and ClinicItems.Signs must
            // therefore hold the same names, for one that is not found would get -1.
            var card = Put(sign, Tile(sign), PlaceOf(i), takesHits: true).Object.Add<Card>();
            (card.Home, card.Answer) = (i, Array.IndexOf(ClinicItems.Signs, sign));
            Glows(card, Picked);
        }
    }

    private static readonly Painting Picked = Cutout.Piece("signs-board-picked", Size, Size, p =>
    {
        using var edge = Paths.Box(Paths.Rect(7, 7, Size - 14, Size - 14), 16);
        p.Line(edge, new(255, 214, 120), 9);
        p.Shining(Paths.Box(new SKRect(0, 0, Size, Size)));
    }, brightness: 1);

    /// <summary>
    /// The sign becomes part of the piece's name, so no sign may be called plate, light or picked.
    /// </summary>
    private static Painting Tile(string sign) => Cutout.Piece($"signs-board-{sign}", Size, Size, p =>
    {
        var tile = Paths.Rect(6, 4, Size - 12, Size - 14);
        p.Sculpt(tile.MidX, tile.MidY, (c, plan) =>
        {
            c.Block(Makings.White, default, new(tile.Width / plan.Unit, tile.Height / plan.Unit, 3), 1.2f);
            c.Block(Makings.Glaze(new(116, 184, 186)), new(0, 0, 2), new(tile.Width / plan.Unit - 2.2f, tile.Height / plan.Unit - 2.2f, 2.6f), 0.8f, cut: true);
        });
        p.Sign(sign, Size / 2f, Size / 2f - 5, 126);
    }, brightness: 0.95f);

    /// <summary>
    /// Place 5, for example, is column 2 of row 1: 424 + 372 = 796 and 222 + 186 = 408.
    /// </summary>
    private static SKPoint PlaceOf(int place) => new(Corner.X + place % 3 * Step, Corner.Y + place / 3 * Step);

    /// <summary>Rows have theirs at the right, columns below.</summary>
    private static SKPoint LampOf(int line) => line < 3 ? new(Corner.X + 2 * Step + 150, Corner.Y + line * Step)
        : new(Corner.X + (line - 3) * Step, Corner.Y + 2 * Step + 148);
}
