/*
 * Builds the mini game about the gorilla who can't sleep, and paints its room. NightRoom sets up
 * one small scene and renders it three times, without light, with the snail's lamp and with the
 * duck's, so the pictures match when one is laid over another. DarkRoom.Arrange then lays out the
 * lit rooms, the lamps, the tins, the gorilla, the rim of the nest and the cocoa, and links their
 * components through the game object. Side 0 is the left one with the snail and side 1 the right
 * one with the duck, and the lists of lamps, lights and shelves share that order.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_18;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using Gorilla = BrindleCove.Content.Kit.Gorilla;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A nest between a snail and a duck, and somebody large who would like one of them to shine.</summary>
public sealed class DarkRoom : MiniGameDesign
{
    /// <summary>
    /// The size of each look in pixels. All looks share it, and the same foot line, so he doesn't
    /// jump when one picture replaces another. The place of his shadow is worked out from Height
    /// too.
    /// </summary>
    private const int Width = 550, Height = 490;
    private const float Centimetre = 2.5f;

    internal static Painting Ground => NightRoom.Unlit;

    public override Painting Heart { get; } = Hearts.Of("cup-of-cocoa", new Prop(Finds.Mug));

    /// <summary>How he is before each of the six lights. In all of them only his eyes are sure where he will run.</summary>
    private static readonly GorillaPose[] moods =
    [
        new(new(Brows: 1, Smile: -1), new(-30, -84, 50), new(30, -84, 50), Blanket: BlanketWorn.OverHisHead),
        new(new(Brows: 0.8f, Smile: -0.4f), new(-12, -70, 56), new(12, -66, 57), Blanket: BlanketWorn.OverHisHead),
        new(new(Brows: 0.6f)),
        new(new(Brows: 0.2f, Smile: 0.8f)),
        new(new(Lids: 0.4f, Brows: 0.1f, Smile: 0.6f), new(-11, -66, 54), new(30, -34, 62)),
        new(new(Lids: 0.55f, Brows: 0, Smile: 0.8f), new(-24, -96, 50), new(24, -96, 50), Nod: 2, Tilt: 5, Blanket: BlanketWorn.UpToHisChin),
    ];

    /// <summary>
    /// The Sleeper gets the list in this order. With a left and a right side, mood i fills places
    /// 2i and 2i + 1, so the six moods take 0 to 11. Then come glad at 12, frightened at 13,
    /// yawning at 14, asleep at 15 and four running steps at 16 to 19. A new mood pushes all the
    /// later ones back by two.
    /// </summary>
    private static readonly Painting[] looks =
    [
        .. moods.SelectMany((pose, i) => AnimalParts.Sides.Select(side => Look($"gorilla-{i}-looks-{(side < 0 ? "left" : "right")}",
            Gorilla.In(pose with { Turn = side * 24, Face = pose.Face with { Look = new(side, 0.1f) } })))),
        Look("gorilla-is-glad", Gorilla.In(new(new(Lids: 1, Brows: 0, Smile: 1), new(-32, -78, 52), new(32, -78, 52), Nod: -4))),
        Look("gorilla-is-frightened", Gorilla.In(new(new(Brows: 1, Open: 0.8f), new(-38, -132, 30), new(38, -132, 30), Nod: -4))),
        Look("gorilla-yawns", Gorilla.In(new(new(Lids: 1, Open: 1, Brows: 0.3f), new(-11, -62, 56), new(36, -112, 42), Nod: -12, Tilt: -6))),
        Look("gorilla-sleeps", Gorilla.Asleep),
        .. Enumerable.Range(0, 4).Select(step => Look($"gorilla-runs-{step}", Gorilla.Running(step, new(Look: new(0, 0.1f), Brows: 1, Smile: -0.4f)).Seen(62, 6))),
    ];

    private static readonly Painting shadow = Cutout.Piece("gorillas-shadow", 460, 90, p =>
    {
        using var oval = Paths.Oval(new SKRect(50, 24, 410, 66));
        p.SoftFill(oval, new SKColor(14, 10, 34).Fade(0.7f), 12);
    }, brightness: 1), worry = Cutout.Piece("small-dark-cloud", 130, 100, p => p.PutAt(Cloud, 65, 84, 3, Footing.Free), brightness: 0.86f), splash = Cutout.Piece("spilt-cocoa", 190, 80, p =>
    {
        using var pool = Paths.Parse("M20 46C16 26 60 16 96 22C130 10 176 24 172 44C170 64 130 66 104 60C70 72 26 66 20 46Z");
        p.Form(pool, new(new(126, 76, 50), Grain.None, 1, 0, 0.8f), 5);
        foreach (var (x, y, size) in new[] { (12f, 22f, 6f), (182, 18, 5), (150, 72, 5) })
            p.Ball(x, y, size, new(new(126, 76, 50), Grain.None, 1, 0, 0.8f));
    }, brightness: 0.66f), cup = Cutout.Piece("velmiras-cocoa", 180, 210, p => p.PutAt(Finds.Mug.Seen(-20, 20), 87, 156, 8, Footing.Free), brightness: 0.6f);

    private static readonly Painting[] tins = [.. new[] { Finds.Colander, HouseFinds.Bowl, Finds.Pot }.Select((tin, i) => Cutout.Piece($"tin-on-a-shelf-{i}", 130, 110, p =>
    {
        var seen = tin.Seen(-10, 8);
        // The smaller ratio counts, so a tin keeps its proportions and goes beyond neither 104 in
        // width nor 74 in height. One of 208 by 100 gets 0.5 from its width, not 0.74 from its
        // height.
        p.Put(seen, 65, 98, seen.High(MathF.Min(104 / seen.Bounds.Width, 74 / seen.Bounds.Height)), Footing.Free);
    }, brightness: 0.7f))];

    /// <summary>What he thinks about at night.</summary>
    private static Sculpture Cloud => new(c =>
    {
        // Each ball is lit by its own x, from -0.072 at the left end to 0.084 at the right, which
        // shades the cloud from one side to the other.
        Material wool = new(new(84, 78, 124), Grain.Cloth, 1, 1);
        foreach (var (x, y, size) in new[] { (-12f, -9f, 8f), (-3, -14, 10), (8, -12, 9), (14, -8, 6), (0, -7, 9) })
            c.Ball(wool.Lit(x * 0.006f), new(x, y, 0), size, x > -12 ? 2 : 0);
    });

    /// <summary>
    /// The order of the blocks is also the order of the layers: lit rooms first, then tins, then
    /// him, then the rim that he lies behind, and the cocoa last. Moving a block changes what
    /// covers what.
    /// </summary>
    protected override void Arrange()
    {
        // Written with its namespace because the plain name Gorilla is an alias for the sculpture
        // in the Kit.
        var game = Field.Add<Pell_Common.Pell_Level_18.Gorilla>();
        // The notes come last, so the six sounds before them keep places 0 to 5 however many notes
        // there are.
        game.AudioManager = Audio([NightSounds.Tins, NightSounds.CloudGoes, NightSounds.Step, NightSounds.Hum, NightSounds.Yawn, HouseSounds.LampOn, .. FourNotes.OnGlass]);
        game.WinSound = Use(FourNotes.Clock);
        var lights = NightRoom.Lit.Select((lit, side) => Unlit($"light {side}", lit, new(CloseUp.Width / 2f, CloseUp.Height / 2f))).ToList();     // below all tins
        // Both places are 440 from the middle at 630. That is 176 centimetres of the set at 2.5
        // pixels each, where NightRoom builds its shelves.
        foreach (var (side, x) in new[] { 190, 1070 }.Index())
        {
            var lamp = Touchable($"lamp {side}", new(x, 560), 330, 420).Add<LightButton>();
            lamp.Light = lights[side];
            game.Lamps.Add(lamp);
            var shelf = Spot($"shelf {side}", new(x, 300)).Add<FallingTins>();
            (shelf.Way, shelf.Floor) = (side == 0 ? 1 : -1, -470);
            // ShelfY belongs to the whole picture. Taking away 250 makes it local to a spot at 300
            // whose own middle is 50. Half the height of the painting then sets its lower edge on
            // the board, and 12 more lowers it until the foot, which is drawn at 98 of 110, stands
            // there: 286 - 250 - 55 + 12 = -7.
            for (var i = 0; i < tins.Length; i++)
                shelf.Tins.Add(Put(tins[i].Name, tins[i], new(50 + (i - 1) * 94, NightRoom.ShelfY - 250 - tins[i].Height / 2f + 12), on: shelf.Object).Object);
            game.Tins.Add(shelf);
        }
        var he = game.Sleeper = Spot("gorilla", new(630, 520)).Add<Sleeper>();
        // The loop above has to be done by now, since it is what fills game.Lamps.
        he.Lamps = game.Lamps;
        // Goes in before his picture, so it lies under him. His feet are at 50 - 245 + 456 = 261
        // and the middle of the shadow at 273, just below them.
        he.Shadow = Put("shadow", shadow, new(50, 50 + Height / 2f - 22), on: he.Object);
        he.Looks = [.. looks.Select(Use)];
        he.Picture = Put("look", looks[0], new(50, 50), on: he.Object);
        for (var i = 0; i < game.Waves; i++)
        {
            // Spreads the clouds in an arc over his head. The 2.5 is the middle of six, so the
            // angles run from -1.05 to 1.05 radians: cloud 0 lands near x -210, y -74, and cloud 2
            // near x -12, y -214. With another number of waves the arc would lean to one side.
            var (sin, cos) = MathF.SinCos((i - 2.5f) * 0.42f);
            he.Worries.Add(Put($"cloud {i}", worry, new(50 + sin * 300, 50 + 20 - cos * 290), on: he.Object));
        }
        he.Rim = Spot("rim", new(CloseUp.Width / 2f, CloseUp.Height / 2f));
        foreach (var (i, rim) in NightRoom.Rims.Index())
        {
            // Place is the upper left corner of the cut-out in the full picture. Its middle, less
            // the middle of the picture, plus the 50 of the spot, puts it back exactly where it
            // was painted.
            var front = Put(rim.Name, rim, new(50 + rim.Place.X + rim.Width / 2f - CloseUp.Width / 2f, 50 + rim.Place.Y + rim.Height / 2f - CloseUp.Height / 2f), on: he.Rim);
            // The unlit rim stays visible from the start and belongs to no lamp. The other two lie
            // over it, unseen at first, and are one place further on than their lamps: rim 1 goes
            // to lamp 0, rim 2 to lamp 1.
            if (i == 0)
                continue;
            game.Lamps[i - 1].Front = front;
            front.Opacity = 0;
        }
        game.Cocoa = Spot("cocoa", new(850, 782)).Add<Cocoa>();
        game.Cocoa.Splash = Unlit("splash", splash, new(110, 92), game.Cocoa.Object);
        game.Cocoa.Cup = Put("cup", cup, new(50, 50), on: game.Cocoa.Object).Object;
    }

    /// <summary>The window is behind him: its light runs along his head and his shoulders.</summary>
    private static Painting Look(string name, Sculpture he) => Cutout.Piece(name, Width, Height, p =>
    {
        // The pale shadow is moved 5 pixels up, so it shows only along his upper edges. The filter
        // works on the finished layer when Restore runs. Without the layer, every part of him
        // would get an edge of its own.
        using (var rim = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, -5, 2, 2, new SKColor(214, 228, 255)) })
            p.Canvas.SaveLayer(rim);
        p.PutAt(he, Width / 2f, Height - 34, Centimetre, Footing.Free);
        p.Canvas.Restore();
    }, brightness: 1);
}

/// <summary>His room behind the gate, without light, and with one of two.</summary>
/// <param name="light">-1 is the snail's, 1 is the duck's, 0 is none.</param>
internal sealed class NightRoom(int light) : SmallSet(light == 0 ? Moonlit : Warm, centimetre: 2.5f, above: 6, far: 900)
{
    /// <summary>Where the tins stand, in the picture.</summary>
    public const float ShelfY = 286;

    /// <summary>
    /// Centimetres of the set, with y growing downwards. A height in the picture is Height / 2 + y
    /// * 2.5, and the shelves below use the same sum backwards.
    /// </summary>
    private const float Floor = 122, MoonY = -118;

    private static readonly Mood
        Moonlit = new(new(104, 114, 182), new(84, 92, 158), new(150, 176, 255), new(24, 22, 74), 0.6f),
        Warm = new(new(120, 102, 130), new(100, 84, 112), new(120, 110, 160), new(60, 30, 66), 0.3f);

    /// <summary>
    /// Static members are set from top to bottom. These three need the moods above them, and the
    /// paintings below need these three, so the order has to stay.
    /// </summary>
    private static readonly NightRoom None = new(0), Snail = new(-1), Duck = new(1);
    public static Painting Unlit { get; } = None.Background("dark-room");
    public static Painting[] Lit { get; } = [Snail.Background("dark-room-with-the-snail"), Duck.Background("dark-room-with-the-duck")];
    public static Painting[] Rims { get; } = [None.Part("rim-of-the-nest"), Snail.Part("rim-of-the-nest-by-the-snail"), Duck.Part("rim-of-the-nest-by-the-duck")];

    protected override void Build(Set set)
    {
        set.Reach = 50;
        set.Wall(HouseClay.PlumWood, 0, Floor, -110, 700, 420, 16);
        set.Boards(Oak.Lit(-0.1f), 0, Floor, 20, 720, 320, 4, 7);
        set.Shape(c =>
        {
            // The remainders scatter the stars without chance, so all three renderings have the
            // same sky. Star 1 gets x = 0.7549 * 500 - 250 = 127 and y = 122 - 130 - 0.5698 * 170
            // = -105.
            for (var i = 0; i < 26; i++)        // somebody has painted stars for him
                using (c.At(i * 0.7549f % 1 * 500 - 250, Floor - 130 - i * 0.5698f % 1 * 170, -109, 0, 0, i * 31, 1.2f + i % 3 * 0.5f))
                    c.Cut(new(new(226, 196, 130), Grain.None), Cog(5, 1.4f, 3.6f, 0.02f), 1, 0.2f);
            foreach (var side in AnimalParts.Sides)
            {
                // The board is 6 high, so a middle 3 below the line puts its upper face exactly at
                // ShelfY, where DarkRoom stands the tins.
                c.Block(HouseClay.Ivory, new(side * 176, (ShelfY - Height / 2f) / 2.5f + 3, -74), new(122, 6, 40), 1.4f);
                foreach (var x in new[] { -44f, 44 })
                    c.Bend(Brass, 2, 2, 0, new(side * 176 + x, (ShelfY - Height / 2f) / 2.5f + 6, -62), new(side * 176 + x, (ShelfY - Height / 2f) / 2.5f + 26, -94), new(side * 176 + x, (ShelfY - Height / 2f) / 2.5f + 32, -106));
            }
        });
        set.Shape(Moon);
        foreach (var side in AnimalParts.Sides)
        {
            set.Shape(c => c.Stool(side * 180, Floor, -36, side < 0 ? new(196, 90, 86) : new(84, 142, 168)));
            set.Put(side < 0 ? NightClay.SnailLamp(light < 0) : NightClay.DuckLamp(light > 0), side * 180, Floor - 59, -36, scale: 1.6f);
        }
        set.Put(NightClay.Nest, 0, Floor, -20, scale: 1.5f);
        set.Put(Finds.Teddy, -104, Floor, 26, 20, scale: 1.4f);
        set.Put(Finds.Banana, 84, Floor, 52, 40, scale: 1.5f);
        // The name has to be the one that Rims asks this instance for, and each instance sets
        // apart only its own.
        set.Apart(light == 0 ? "rim-of-the-nest" : light < 0 ? "rim-of-the-nest-by-the-snail" : "rim-of-the-nest-by-the-duck", NightClay.NestRim, 0, Floor + 1, -17, scale: 1.57f);
    }

    /// <summary>A round window over his nest. Somebody thought of it, but the moon isn't always there.</summary>
    private static void Moon(Clay c)
    {
        using var window = c.At(0, MoonY, -106);
        c.Ball(new(new(58, 84, 168), Grain.None) { Glow = 0.5f }, default, new Vector3(34, 34, 2));
        c.Ball(new(new(226, 236, 255), Grain.None) { Glow = 1 }, new(7, -5, 1), new Vector3(15, 15, 2));
        c.Ring(Oak.Lit(0.06f), new(0, 0, 3), 35, 4);
        c.Block(Oak.Lit(0.06f), new(0, 0, 3), new(3, 70, 4), 1);
        c.Block(Oak.Lit(0.06f), new(0, 0, 3), new(70, 3, 4), 1);
    }

    protected override void Air(Scenery s)
    {
        if (light == 0)
        {
            const float moon = Height / 2f + MoonY * 2.5f;
            s.Lamp(Width / 2f, moon, 120, new(158, 186, 255), 1.7f, reach: 900, size: 90);
            foreach (var side in AnimalParts.Sides)        // his two lamps stand in its light
                s.Lamp(Width / 2f + side * 330, 400, 260, new(150, 180, 255), 0.9f, reach: 360, size: 60);
            s.InAir(p =>
            {
                // The beam widens from 148 pixels at the moon to 660 at the height of 800.
                // Invariant keeps the decimal point: a comma from the player's language would be
                // read as a separator in the path.
                using var beam = Paths.Parse(FormattableString.Invariant($"M{Width / 2f - 74} {moon}L{Width / 2f + 74} {moon}L{Width / 2f + 330} 800L{Width / 2f - 330} 800Z"));
                p.SoftFill(beam, new SKColor(160, 190, 255).Fade(0.16f), 26);
                p.Glow(Width / 2f, moon, 300, new(170, 196, 255), 0.4f);
            });
            return;
        }
        // The same 180 centimetres from the middle as the stools, turned into pixels: 450 to the
        // left for the snail, to the right for the duck.
        var x = Width / 2f + light * 180 * 2.5f;
        s.Lamp(x, 500, 210, light < 0 ? new(255, 160, 104) : new(255, 206, 108), 2.2f, reach: 720, size: 60);
        s.InAir(p => p.Glow(x, 520, 420, light < 0 ? new(255, 160, 110) : new(255, 210, 120), 0.4f));
    }
}
