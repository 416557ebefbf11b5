/*
 * Sets up the search under the bunk, thirteen things in three groups, and models the crowded place
 * they lie in. UnderTheBunk registers the spot, feeds the search from BelowTheBunk, and on
 * completion plays a sound, calls the script and hands the manager and the spot over to it. Wanted
 * is the one list behind it all: its order decides the groups and the text keys, and its names tie
 * the sculptures in the heap to their paintings and icons. Fill heaps up the place, while Light
 * and Air give it torchlight and dust.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_16;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>
    /// Holds null until UnderTheBunk has run, whatever the null! says, so code that reads it has to
    /// come later.
    /// </summary>
    private Thing bunk = null!;

    private void UnderTheBunk()
    {
        bunk = laboratory.Area("under the bunk", 1586, 690, 310, 170);
        var search = Search(1, LevelManager_16.SearchDone, bunk, BelowTheBunk.Ground);
        // The end of a range is not included, so the groups hold 0 to 4, 5 to 8 and 9 to 12. The
        // index keeps counting across groups: the first thing of the second group is i = 5 with
        // the key L16HO05. Take quietly shortens a range that runs past the list, so a wrong bound
        // here would lose things without an error.
        foreach (var group in new[] { 0..5, 5..9, 9..13 })
            search.Group([.. Enumerable.Range(0, BelowTheBunk.Wanted.Count).Take(group).Select(i => (BelowTheBunk.Things[i], BelowTheBunk.Icons[i], $"L16HO{i:00}"))]);
        search.Named("Pell_L16_Find_");
        // A second place, built with visit 2, is given for the next search. The things and icons
        // above come from the View of visit 1.
        search.NextTime(new BelowTheBunk(visit: 2));
        search.Completed.Calls(Sound(FourNotes.Clock).Play);
        search.Completed.Calls(script.Bg6HidObjBook);
        Gift(Notebook);
        (script.hiddenGameManager, script.hiddenObjOpen) = (search.Manager, bunk.Object);
    }
}

/// <summary>Low, warm, and by torchlight: what somebody pushed out of sight, and seven cards that he never posted.</summary>
internal sealed class BelowTheBunk(int visit = 1) : CrowdedPlace(new(new(132, 112, 140), new(112, 90, 116), new(255, 206, 130), new(48, 22, 54)), centimetre: 9.4f, above: 30, wanted: 13, visit)
{
    /// <summary>It winds up, and it has nowhere to swim.</summary>
    private static Sculpture Whale { get; } = new(c =>
    {
        Material tin = Glaze(new(58, 118, 176)) with { Gloss = 0.9f }, belly = Glaze(new(226, 222, 208));
        // Centre 7 above the ground and 7 in radius, so the whale just touches it. The belly rests
        // there too, and stands out 0.2 at the front so that its pale colour shows.
        c.Ball(tin, new(0, -7, 0), new Vector3(12, 7, 7));
        c.Ball(belly, new(-2, -4.4f, 0.4f), new Vector3(9.6f, 4.4f, 6.8f), join: 0.4f);
        c.Rod(tin, 3.4f, 1.4f, 3, new(9, -7, 0), new(16, -9, 0), new(18, -14, 0));
        foreach (var z in new[] { -3f, 3 })
            c.Ball(tin, new(19, -15, z), new Vector3(2, 1.2f, 3.6f), join: 1);
        c.Ball(Makings.Dark, new(-7, -8, 5.8f), 1);
        c.Ring(Brass, new(2, -7, 9), 2.2f, 0.6f);
        c.Rod(Brass, 0.6f, 0.6f, 0, new(2, -7, 6), new(2, -7, 8.4f));
    });

    /// <summary>
    /// Declared above Wanted for a reason, as are Whale and Stub: static initialisers run from top
    /// to bottom, and the list would otherwise take in null.
    /// </summary>
    private static Sculpture Knight { get; } = new(c =>
    {
        var wood = Glaze(new(226, 190, 132)) with { Gloss = 0.4f };
        c.Turned(wood, "M0 0L6 0L6 -2L4.4 -4L3.4 -7L0 -7Z", 0.6f);
        // The head begins at -6 while the turned foot ends at -7, so the two overlap and hold
        // together.
        c.Cut(wood, "M-3.4 -6C-3.6 -11 -1.6 -12 -2 -14L-6.6 -12.4C-8 -13 -7.6 -15.4 -6.4 -16.4L-1.6 -20.4L-0.6 -22.6L1 -20.4C5.6 -18 5 -11 3.8 -6Z", 4.4f, 1);
        foreach (var (x, y) in new[] { (0.4f, -21.4f), (2.4f, -19), (3.8f, -16.4f), (4.6f, -13.4f), (4.6f, -10.2f) })          // a mane
            c.Ball(Walnut, new(x, y, 0), new Vector3(1.3f, 1.7f, 1.9f));
        foreach (var z in new[] { -2.3f, 2.3f })
            c.Ball(Makings.Dark, new(-2, -17, z), 0.7f);
    });

    /// <summary>Seven winters were written with it. Somebody has bitten it while thinking.</summary>
    private static Sculpture Stub { get; } = new(c =>
    {
        c.Rod(Glaze(new(236, 184, 62)), 1.3f, 1.3f, 0, new(0, -1.4f, 0), new(0, -9, 0));
        // Each piece begins where the last one ends, wood at -9 and lead at -12, and the lead
        // starts with the 0.4 to which the wood has narrowed.
        c.Rod(Crumb, 1.25f, 0.4f, 0, new(0, -9, 0), new(0, -12, 0));
        c.Rod(Makings.Dark, 0.4f, 0.1f, 0, new(0, -12, 0), new(0, -13, 0));
        c.Hoop(Steel, -2.2f, 1.4f, 0.4f);
        c.Ball(Glaze(Pink), new(0, -1.2f, 0), 1.3f);
    });

    /// <summary>In the order of the list: five things, four, and four.</summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> Wanted { get; } =
    [
        ("lighthouse-card", BirthdayCards.All[0]), ("swallow-card", BirthdayCards.All[1]), ("octopus-card", BirthdayCards.All[2]), ("window-card", BirthdayCards.All[3]), ("tin-whale", Whale),
        ("bear-card", BirthdayCards.All[4]), ("skaters-card", BirthdayCards.All[5]), ("ruin-card", BirthdayCards.All[6]), ("knight", Knight),
        ("feather", Finds.Plume), ("pencil-stub", Stub), ("reading-glasses", Finds.Spectacles), ("notebook", LabFinds.Notebook),
    ];

    /// <summary>
    /// Must come after Wanted and before the paintings, which need both while they are being
    /// initialised.
    /// </summary>
    private static readonly BelowTheBunk View = new();
    public static Painting Ground { get; } = View.Background("below-the-bunk");
    /// <summary>
    /// Things, Icons and Wanted share one index, which UnderTheBunk relies on. The prefix bunk-
    /// must be the same here, in Icons and in Want, or the names will not match.
    /// </summary>
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find($"bunk-{thing.Name}"))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon($"bunk-{thing.Name}"))];

    /// <summary>A torch, held low.</summary>
    protected override void Light(Scenery s)
    {
        s.Ambient = (new(206, 182, 194), new(188, 162, 176));
        s.Lamp(960, 460, 900, new(255, 216, 150), 1.8f, reach: 1250, size: 70);
    }

    protected override Finish Finish { get; } = new(new SKColor(44, 18, 52), Contrast: 0.26f, Bloom: 0.4f, Corners: 0.6f, Grain: 2);

    protected override void Fill(Crowd c)
    {
        c.Deep = 46;
        c.OnBack(p =>
        {
            p.Planks(new SKRect(-30, -30, 1950, 500), Material.Oak.Lit(-0.42f), 96);
            p.Planks(new SKRect(-30, 490, 1950, 1110), Material.Oak.Lit(-0.22f), 120);
            p.Blend(new SKRect(0, 430, 1920, 560), Tone.Shade.Fade(0), Tone.Shade.Fade(0.6f), Tone.Shade.Fade(0));
        });
        // A blanket hangs over the edge of the bunk, and its legs stand at both ends.
        c.Front(960, 120, 52, edge =>
        {
            Material red = new(new(190, 62, 54), Grain.Cloth);
            // The folds stand 8 apart with a radius of about 5, so they overlap into one cloth.
            // The first has no fold before it to blend with and gets 0.
            for (var i = 0; i < 27; i++)
                edge.Rod(red.Lit(i % 2 * 0.05f), 5, 4.6f, i == 0 ? 0 : 2, new(i * 8 - 104, -30, 0), new(i * 8 - 104, -2 + MathF.Sin(i * 0.7f) * 3, i % 2 * 2));
            // Folds, trim and fringe follow the same wave along the hem: 0.7 for a step of 8,
            // 0.472 for 5.4 and 0.236 for 2.7 all come to about 0.087 for each unit of width.
            // Change a step and its factor must change too, or the trim and the fringe will drift
            // off the edge.
            edge.Rod(new(new(232, 176, 84), Grain.Cloth), 1.7f, 1.7f, 0, [.. Enumerable.Range(0, 41).Select(i => new Vector3(i * 5.4f - 108, 1.4f + MathF.Sin(i * 0.472f) * 3, 2))]);
            for (var i = 0; i < 80; i++)
                edge.Rod(LabFurniture.Cream.Lit(-0.1f), 1, 0.7f, 0, new(i * 2.7f - 106, 1 + MathF.Sin(i * 0.236f) * 3, 1), new(i * 2.7f - 106, 7.4f + MathF.Sin(i * 0.236f) * 3, 1.4f));
        });
        foreach (var x in new[] { 60f, 1860 })
            c.Front(x, 760, 50, leg => leg.Block(LabFurniture.Wood.Lit(-0.1f), new(0, -40, 0), new(12, 110, 10), 1.4f));
        (c.HasWalls, c.Cloths) = (true, [new(82, 104, 124), new(68, 88, 110)]);
        // The seven big things have places set by hand with Laid; the others name none and leave
        // it to the heap. The thirteen calls of Want must cover each index of Wanted, matching the
        // 13 in the class header, or a thing on the list would not be lying here to be found.
        c.Nest(new SKRect(70, 400, 1850, 1040), 26,
            Finds.Suitcase.Laid(1290, 520, turn: -14, nod: -24), Finds.TreasureChest.Laid(420, 430, turn: 18, nod: -4), Finds.Accordion.Laid(820, 520, turn: -10, nod: -26), Finds.Guitar.Laid(1600, 500, turn: -12, nod: -30, roll: 24),
            Bedding.Roll(new(86, 120, 124), new(104, 66, 46)).Called("roll").Laid(330, 880, turn: -10), Bedding.Cushion(new(196, 142, 84), new(120, 64, 58)).Called("cushion").Laid(1030, 900, turn: 14, nod: -20), Bedding.Blanket(new(148, 72, 74), new(230, 206, 160)).Called("blanket").Laid(1600, 880, turn: 12, nod: -10),
            HutFinds.WetWood, HouseFinds.Sock.Called("large-sock"), HutFinds.OvenGlove, HouseFinds.Cocoa, LabFinds.Milk, Finds.Toolbox, Finds.Coat.Dyed(-32, -0.1f).Called("coat"), Finds.Books, Finds.Radio, Finds.Binoculars,
            Finds.BottlePost, Finds.Mug, Finds.Yarn, Finds.Sock, Finds.Cards, Finds.Honey, Finds.Shuttlecock, Finds.Sandwich, Finds.Newspaper, Finds.Pawn, Finds.Marbles, Finds.Drum, Finds.Hourglass, Finds.Racket,
            Finds.Umbrella, Finds.Iron, Finds.Bowler, Finds.Kite, Finds.Snail, Finds.Telephone, Finds.Album, Finds.Envelope, Finds.Inkwell, Finds.Top, Finds.Sailboat, Finds.Crayons, Finds.Calendar, Finds.Joystick,
            Want(0), Want(1), Want(2), Want(3), Want(4), Want(5), Want(6), Want(7), Want(8), Want(9), Want(10), Want(11), Want(12));
    }

    protected override void Air(Scenery s) => s.OnBack(p => p.Later(q =>
    {
        q.Glow(960, 600, 620, new(255, 214, 150), 0.2f);
        var dice = q.Dice(new SKRect(0, 0, 1920, 1080), 3);
        // The specks keep to x 260 to 1660 and y 160 to 900, around the torchlight, and leave the
        // dark edges of the picture empty.
        for (var i = 0; i < 90; i++)
            q.Glow(dice.Between(260, 1660), dice.Between(160, 900), dice.Between(2, 6), new(255, 236, 200), dice.Between(0.2f, 0.6f));       // dust like snow
    }));

    /// <summary>
    /// Gives the sculpture the same name under which Things and Icons look it up.
    /// </summary>
    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"bunk-{Wanted[thing].Name}");
}
