/*
 * Builds the furniture of a room as clay recipes: each sculpture wraps a function that lays balls,
 * rods, blocks and turned profiles on the Clay it is given. A piece with several states takes its
 * body from a shared private helper and adds overlays, which are sculptures of their own in the
 * coordinates of their host, so an overlay can be put on the host or shown alone. Standing pieces
 * rest at y 0, negative Y goes up and positive Z comes to the front. c.At opens a nested frame
 * that lasts until it is disposed, so a "using var" frame holds for the rest of its block. Recipes
 * name sculptures that are initialized further down, so they have to run after the type has been
 * set up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What the library keeps behind its round door, in clay. The same pieces stand in the vault and in its close-ups.</summary>
internal static class LibraryFurniture
{
    /// <summary>Of the armour: it has been polished with sand too often to mirror anything.</summary>
    private static readonly Material Plate = new(new(146, 156, 184), Grain.Plaster, 1, 0.4f, 0.2f);

    /// <summary>
    /// Each "with" works on a copy, so the materials in LibraryLight and Material keep their own
    /// gloss. Static fields are set from the top down, so an initializer that reads one of these
    /// directly has to stand below it.
    /// </summary>
    private static readonly Material Silver = LibraryLight.Silver.Of(new(134, 144, 168)) with { Gloss = 0.9f }, Gold = Material.Gilt.Lit(0.16f) with { Gloss = 0.7f },
        Blue = LibraryLight.Midnight.Lit(-0.06f), Lacquer = Makings.Glaze(new(44, 122, 122)) with { Gloss = 0.25f }, Iron = Material.Iron.Lit(0.12f) with { Gloss = 0.4f },
        Marble = new(new(196, 196, 202), Grain.Stone, 1, 0.4f, 0.15f), Newsprint = new(new(222, 214, 192), Grain.Paper, 1, 0.6f);

    public static Sculpture StandEmpty { get; } = new(c => Fork(c));

    /// <summary>
    /// MirrorInFork gets its value further down, so it is still null while this initializer runs.
    /// The recipe reads it only when it is carried out, and the exclamation mark merely quiets the
    /// null check of the compiler.
    /// </summary>
    public static Sculpture StandWithMirror { get; } = new(c =>
    {
        Fork(c);
        c.Put(MirrorInFork!);
    });

    /// <summary>The mirror alone, where the fork holds it.</summary>
    public static Sculpture MirrorInFork { get; } = new(c =>
    {
        // The fork's arms end at y -105, 23 above this point. Moving the mirror or changing its
        // scale means checking those arms in Fork and the disc in ClothOnMirror, which are written
        // as plain numbers.
        using var held = c.At(0, -82, 0, scale: 1.36f);
        c.Put(LibraryFinds.Mirror);
    });

    public static Sculpture StandCovered { get; } = new(c =>
    {
        c.Put(StandWithMirror);
        c.Put(ClothOnMirror!);
    });

    /// <summary>
    /// The cloth comes without the mirror, so it can be put over StandWithMirror or drawn by
    /// itself. Its numbers only fit a mirror that stands where MirrorInFork puts it.
    /// </summary>
    public static Sculpture ClothOnMirror { get; } = new(c =>
    {
        var velvet = new Material(new(36, 120, 96), Grain.Cloth, 0.4f, 0.5f);
        // Cover drapes over a plain disc and not over the mirror itself. The disc has radius 23
        // and its middle at y -105, so it spans -128 to -82, while the foot at -99 ends the cloth
        // a little below the middle and leaves the lower part bare.
        c.Cover(new(mirror =>
        {
            // Turned spins its profile around the upright axis. The nod of 90 lays that axis along
            // Z, so the disc faces the front.
            using var up = mirror.At(0, -105, 0, 0, 90);
            mirror.Turned(velvet, "M0 -4L23 -4L23 4L0 4Z", 1);
        }), velvet, Gold, foot: -99, folds: 1.4f);
        // Each fold runs through three points, at 0, 0.45 and 1 of its way, while x slides from
        // top to foot. The first fold has x -4, then -4 - 13 * 0.45 = -9.85, then -17. Skin
        // supplies the point towards the front for each, and 0.8 is taken off its Z so that the
        // fold is bedded in the cloth, which is why Cover comes first.
        foreach (var (top, foot, wide) in new[] { (-4f, -17f, 1.7f), (-1, -8, 1.4f), (3, 3, 1.8f), (6, 13, 1.5f), (9, 20, 1.2f) })        // it was thrown, not laid
            c.Bend(velvet.Lit(0.03f), wide * 0.5f, wide * 1.2f, 2.6f, [.. new[] { (0f, -124f), (0.45f, -114f), (1, -103f) }
                .Select(at => c.Skin(new(top + (foot - top) * at.Item1, at.Item2, 0), Vector3.UnitZ) - new Vector3(0, 0, 0.8f))]);
        // The frame hangs at y -99, the same number as the foot given to Cover, so the two belong
        // together. Ball and tassel below are measured from here.
        using var tassel = c.At(12, -99, 7);
        c.Ball(Gold, new(0, 1, 0), 1.7f);
        c.Turned(Gold.Lit(-0.1f), "M0 2L1.6 2L2.6 10L0 10Z", 0.4f);
    });

    /// <summary>It turns the second mirror.</summary>
    public static Sculpture Knob { get; } = new(c =>
    {
        c.Ball(Brass, new(0, -5, 0), new Vector3(3, 3, 2.6f));
        // Three arms at 20, 140 and 260 degrees. The extra 20 keeps the first one from standing
        // upright. All of them start at the middle of the hub, 5 above the ground.
        for (var i = 0; i < 3; i++)
            using (c.At(0, -5, 1.4f, roll: i * 120 + 20))
            {
                c.Rod(Brass, 1, 1.1f, 0, new(0, -1, 0), new(0, -5, 0));
                c.Ball(Makings.Glaze(new(176, 48, 50)), new(0, -5.6f, 0), 1.7f);
            }
    });

    /// <summary>A glass case on a round plinth. In the dark it sleeps behind shutters.</summary>
    public static Sculpture CaseShut { get; } = new(c =>
    {
        // The body comes first and the front is an overlay. Shutters and Pane both lie at z 22 and
        // fill the same opening, so they take turns, while VelvetBeforeCase hangs further forward,
        // from z 24.
        Case(c);
        c.Put(Shutters!);
    });

    public static Sculpture Shutters { get; } = new(c =>
    {
        // Nine slats stand 5.8 apart, from y -103 to -56.6. Each is 6.2 high, and leaning by 16
        // degrees still leaves about 5.96 of that upright, so neighbours overlap by a hair and no
        // gap opens between them. Raise the spacing and the height has to follow.
        for (var i = 0; i < 9; i++)
            using (c.At(0, -103 + i * 5.8f, 22, 0, -16))
                c.Block(Silver.Lit(i % 2 * 0.08f - 0.2f), default, new(80, 6.2f, 1.6f), 0.7f);
        Sun(c, Gold, new(0, -80, 24.4f), 9);
    });

    /// <summary>With the smallest lock in the house.</summary>
    public static Sculpture Pane { get; } = new(c =>
    {
        var glass = new Material(new(186, 214, 234), Grain.None, 1, 0, 1) { Clear = 0.86f };
        // The posts of the case leave 80.6 between them and its gold bars leave 53.8, so a pane of
        // 80 by 53 just fits. A change to those sizes in Case has to be carried over here and to
        // Shutters.
        c.Block(glass, new(0, -80, 22), new(80, 53, 0.7f), 0.2f);
        // Two slanting streaks, one broad and one narrow, lie just before the glass and are less
        // clear than it. They make a pane visible that would otherwise hardly show.
        foreach (var (x, wide) in new[] { (-18f, 3.6f), (-11, 1.2f) })
            using (c.At(x, -80, 22.5f, 0, 0, 30))
                c.Block(new Material(new(230, 240, 250), Grain.None, 1, 0, 0.6f) { Clear = 0.6f }, default, new(wide, 50, 0.3f), 0.1f);
        c.Ball(new(new(156, 210, 230), Grain.None, 1, 0, 1), new(31, -83, 22.6f), new Vector3(3.6f, 4.4f, 1.6f));
        c.Ball(Dark, new(31, -84, 24), new Vector3(0.9f, 0.9f, 0.6f));
        c.Block(Dark, new(31, -82, 24), new(0.8f, 3, 0.8f), 0.2f);
    });

    /// <summary>It hangs before the glass, so that no day fades the book.</summary>
    public static Sculpture VelvetBeforeCase { get; } = new(c =>
    {
        var velvet = new Material(new(92, 62, 166), Grain.Cloth, 0.4f, 0.5f);
        // Thirteen folds, 5.9 apart, run from x -35.4 to 35.4. The remainders of i make them
        // uneven: the middle sways by -1, 0 or 1, and depth and shade alternate. The first fold
        // takes 0 where the others take 1.6, as it has no neighbour to run into yet.
        for (var i = 0; i < 13; i++)
        {
            var x = i * 5.9f - 35.4f;
            c.Bend(velvet.Lit(i % 2 * 0.05f), 3, 3.6f, i == 0 ? 0 : 1.6f, new(x, -102, 24), new(x + i % 3 - 1, -80, 24.6f + i % 2), new(x, -59.6f, 25 + i % 2));
        }
        // One gold piece sits under each fold. It repeats the x and the alternating depth of the
        // loop above, so both loops need the same count and spacing.
        for (var i = 0; i < 13; i++)
            c.Ball(Gold, new(i * 5.9f - 35.4f, -57, 26 + i % 2), new Vector3(3.2f, 1.2f, 1.6f));
        c.Rod(Gold, 1, 1, 0, new(-39, -104, 25), new(39, -104, 25));
    });

    public static Sculpture CaseOpen { get; } = new(c =>
    {
        Case(c);
        c.Block(new(new(66, 74, 128), Grain.Cloth), new(0, -80, -18), new(80, 52, 2), 0.4f);
        c.Ball(new(new(164, 44, 66), Grain.Cloth, 1, 0.7f), new(0, -56, 4), new Vector3(30, 7, 15));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Gold, new(side * 30, -56, 8), 1.8f);
    });

    /// <summary>A general in marble. He has lost his nose, or found a paper hat.</summary>
    public static Sculpture General { get; } = new(c =>
    {
        // The hat knows nothing of the head. It fits because the skull in Bust reaches up to y
        // -59.4, which lies between the brim's edges at -66 and -55. If the head moves, PaperHat
        // has to move too.
        Bust(c, hasNose: true);
        c.Put(PaperHat!);
    });

    public static Sculpture Noseless { get; } = new(c => Bust(c, hasNose: false));

    /// <summary>Yesterday's newspaper, folded.</summary>
    public static Sculpture PaperHat { get; } = new(c =>
    {
        // Two triangles stand 5.4 before and behind the middle and lean 20 degrees towards each
        // other. With a height of 13 their tips come in by about 4.4, so they nearly meet along
        // the top.
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, -62, side * 5.4f, 0, side * -20))
                c.Cut(Newsprint.Lit(side * 0.04f - 0.1f), "M-17 4L17 4L0 -13Z", 1, 0.4f);
        c.Garment(Newsprint.Lit(0.04f), 0, 0, (new(0, -66, 0), 27, 9), (new(0, -55, 0), 19, 12.6f));      // folded up like a boat
        // Four lines of print in three columns. A column is 6.4 wide and the next starts 7.6
        // further on, which leaves a gap of 1.2. Both ends come from OnBrim, so the print follows
        // the curve of the brim.
        for (var i = 0; i < 4; i++)
            foreach (var column in new[] { -11f, -3.4f, 4.2f })
                c.Rod(new(new(92, 88, 92), Grain.Paper), 0.4f, 0.4f, 0, OnBrim(column, i), OnBrim(column + 6.4f, i));
        c.Garment(Newsprint.Lit(-0.4f), 0, 0, (new(0, -58, 0), 17, 10.4f), (new(0, -54.6f, 0), 18, 11.6f));

        // Finds the point on the front of the brim for an x and a line of print. It has to agree
        // with the two rings given to Garment above, half widths 27 and 19 and half depths 9 and
        // 12.6, because it blends between them. An x beyond the half width at that height would
        // put a negative number under the root and give NaN.
        static Vector3 OnBrim(float x, int line)
        {
            var down = (line * 2.2f + 2) / 11;
            return new(x, -66 + down * 11, (9 + down * 3.6f) * MathF.Sqrt(1 - MathF.Pow(x / (27 - down * 8), 2)) + 0.1f);
        }
    });

    /// <summary>He stands at attention.</summary>
    public static Sculpture Armour { get; } = new(c => Knight(c, isArmed: false));

    public static Sculpture ArmourWithScrewdriver { get; } = new(c => Knight(c, isArmed: true));

    /// <summary>Where his fist is.</summary>
    public static Sculpture HeldScrewdriver { get; } = new(c =>
    {
        // The place matches the fist that Knight sets at x 30.5, y -89 on the positive side, with
        // the same scale of 0.94. Move or resize that hand and this has to follow, since neither
        // is worked out from the other.
        using var held = c.At(23, -89.4f, 4, 0, 0, 105, 0.94f);
        c.Put(LibraryFinds.Screwdriver);
    });

    /// <summary>Lacquer, and on its door rails and a brass beetle far from home.</summary>
    public static Sculpture BeetleCabinet { get; } = new(c =>
    {
        Cabinet(c, isOpen: false);
        c.Put(BeetleDoor(isHome: false));
    });

    /// <summary>
    /// The contents are laid after Cabinet has returned. Its hollow is cut out of the clay, and a
    /// cut made later would take cushion and cards with it.
    /// </summary>
    public static Sculpture BeetleCabinetOpen { get; } = new(c =>
    {
        Cabinet(c, isOpen: true);
        var velvet = new Material(new(150, 66, 150), Grain.Cloth);
        c.Block(velvet, new(0, -66.4f, 8), new(50, 7, 17), 3);
        c.Ball(velvet, new(0, -67, 8), new Vector3(23, 5, 8), 3);
        c.Bend(Gold, 0.8f, 0.8f, 0, new(-24.6f, -66, 16), new(0, -65.4f, 17), new(24.6f, -66, 16));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Gold, new(side * 25, -66, 16), 1.6f);
            c.Rod(Gold, 0.7f, 1.4f, 0, new(side * 25, -65, 16), new(side * 26, -61.8f, 17));
        }
        for (var i = -1; i <= 1; i++)          // three of the family, each on its card
        {
            // The back of the hollow lies at z -3, so a card 0.8 thick with its middle at -2.4
            // stands just clear of it. The beetles sit on the card's front, at -1.6.
            c.Block(Newsprint.Lit(0.06f), new(i * 21, -91, -2.4f), new(16, 20, 0.8f), 0.3f);
            Beetle(c, new(i * 21, -90, -1.6f), 0.48f);
        }
    });

    /// <summary>Its door: rails to a leaf, and whoever wants to get there.</summary>
    public static Sculpture BeetleDoor(bool isHome) => new(c =>
    {
        using var front = c.At(0, -86, 18.4f);
        c.Block(Lacquer.Lit(0.04f), default, new(73, 51, 3), 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Gold, new(side * 34.4f, 0, 1.6f), new(0.9f, 47, 0.7f), 0.2f);
            c.Block(Gold, new(0, side * 22.8f, 1.6f), new(69, 0.9f, 0.7f), 0.2f);
        }
        // Relief draws the rails and hands back where they start and where the leaf belongs. It
        // has to run before leaf and beetle, which take their places from these two points and not
        // from numbers of their own.
        BeetleBoard.Relief(c, Gold, new(-28.4f, -17, 1.9f), 11.4f, 11.2f, out var start, out var leaf);
        using (c.At(leaf.X - 3, leaf.Y + 3, 2))
            c.Leaf(Makings.Glaze(new(126, 200, 92)), default, 9, roll: 40);
        // Start and leaf are points on the board, so 1.4 is added in Z to set the beetle on top of
        // the rails.
        Beetle(c, (isHome ? leaf : start) + new Vector3(0, 0, 1.4f), 0.55f);
    });

    /// <summary>It looks up, 12 long.</summary>
    public static void Beetle(Clay c, Vector3 at, float size)
    {
        // At size 1 the beetle runs from about -14 at the feelers to 10.8 at the end of the wing
        // cases, some 25 units. So the 0.48 used on the cards makes it 12 long, and the 0.55 on
        // the door nearly 14.
        using var place = c.At(at.X, at.Y, at.Z, scale: size);
        // The gold is named in full, because plain Gold would mean the gilt declared at the top of
        // this class.
        var legs = ClayPlates.Gold.Lit(-0.34f);
        foreach (var side in new[] { -1, 1 })
        {
            // Each leg is given by where it leaves the body and where it touches the ground. The
            // knee lies halfway between, 0.8 further up the page, and raised to z 1.6 so that the
            // leg arches.
            foreach (var (from, to) in new[] { (-3f, -6f), (1.6f, 1.8f), (5, 9.4f) })
                c.Rod(legs, 0.7f, 0.4f, 0, new(side * 3.6f, from, 0.4f), new(side * 8.6f, (from + to) / 2 - 0.8f, 1.6f), new(side * 10.4f, to, -0.2f));
            c.Bend(legs, 0.4f, 0.3f, 0, new(side * 1.4f, -9.4f, 1), new(side * 2.6f, -12.6f, 1.6f), new(side * 5, -14, 1.4f));
        }
        c.Ball(ClayPlates.Gold.Lit(-0.12f), new(0, -7.6f, 1), new Vector3(3.4f, 3, 2.2f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(ClayPlates.Gold.Lit(0.04f), new(side * 2.9f, 2.4f, 1), new Vector3(4.4f, 8.4f, 3.4f));
            c.Ball(Makings.Glaze(new(30, 124, 118)), new(side * 3.6f, -1, 4), 1.1f);
            c.Ball(Makings.Glaze(new(30, 124, 118)), new(side * 3.4f, 5, 3.9f), 0.9f);
            c.Ball(Dark, new(side * 2, -9, 2.4f), 0.7f);
        }
    }

    /// <summary>A crown of paste on its cushion, in a case on the wall. Two lamps make it look like gold.</summary>
    public static Sculpture Showcase(bool hasRound, bool hasLong) => new(c =>
    {
        Shrine(c);
        if (hasRound)
            c.Put(RoundLampInShrine);
        if (hasLong)
            c.Put(LongLampInShrine);
    });

    public static Sculpture RoundLampInShrine { get; } = new(c =>
    {
        // The roll of 180 hangs the lamp upside down. Its foot at y -55 reaches into the socket
        // from LampSocket, which ends at -54, so the two overlap by 1 and no gap shows.
        using var hanging = c.At(-15, -55, 4, roll: 180, scale: 0.66f);
        c.Put(LibraryFinds.RoundLamp);
    });

    public static Sculpture LongLampInShrine { get; } = new(c =>
    {
        using var hanging = c.At(16, -55, 4, roll: 180, scale: 0.66f);
        c.Put(LibraryFinds.LongLamp);
    });

    /// <summary>A gramophone. Somebody has taken its horn away.</summary>
    public static Sculpture GramophoneShut { get; } = new(c =>
    {
        Box(c);
        c.Put(GramophoneLidShut!);
    });

    public static Sculpture GramophoneOpen { get; } = new(c =>
    {
        Box(c);
        c.Put(GramophoneInside!);
    });

    public static Sculpture GramophoneBox { get; } = new(Box);

    public static Sculpture GramophoneLidShut { get; } = new(c =>
    {
        c.Block(Walnut.Lit(0.12f), new(0, -23.4f, 0), new(48, 6, 40), 1.8f);
        c.Block(Walnut.Lit(0.2f), new(0, -27, 0), new(40, 1.6f, 32), 0.7f);
        c.Block(Brass, new(0, -22, 20.4f), new(6, 3.4f, 0.8f), 0.3f);
    });

    /// <summary>
    /// Lid and works are sculptures of their own, so that a close-up can take the inside without
    /// the box. Both are measured from the box's upper edge at y -20 and need no frame from it.
    /// </summary>
    public static Sculpture GramophoneInside { get; } = new(c =>
    {
        c.Put(LidOfGramophone!);
        c.Put(Works!);
    });

    /// <summary>A card in enamel: a horn, crossed out.</summary>
    public static Sculpture NoHorn { get; } = new(c =>
    {
        c.Block(White, new(0, -8.4f, 0), new(19, 16.8f, 1.2f), 0.6f);
        c.Sign(Makings.Glaze(new(62, 42, 50)), "trumpet", new(0, -8.4f, 0.8f), 14);
        c.Rod(Makings.Glaze(new(204, 46, 42)), 0.5f, 0.5f, 0, new(-8, -15, 1.6f), new(8, -1.8f, 1.6f));
    });

    /// <summary>Its lid, thrown back.</summary>
    public static Sculpture LidOfGramophone { get; } = new(c =>
    {
        // The frame sits at the back edge of the box and works as the hinge. Everything in the lid
        // is measured upwards from it, and the nod of -14 tips the lid backwards.
        using var back = c.At(0, -21, -20, 0, -14);
        c.Block(Walnut.Lit(0.06f), new(0, -19, -2.6f), new(48, 38, 5), 1.6f);
        c.Block(new(new(44, 100, 90), Grain.Cloth), new(0, -19, 0.2f), new(42, 32, 1), 0.4f);
        c.Block(Brass, new(0, -34, 0.8f), new(10, 4, 0.8f), 0.3f);
    });

    /// <summary>A waltz, an arm with a needle, and an empty socket.</summary>
    public static Sculpture Works { get; } = new(c =>
    {
        c.Block(new(new(44, 100, 90), Grain.Cloth), new(0, -20.6f, 0), new(43, 1, 35), 0.4f);
        // The turntable stands to the left to leave room for the arm. This frame ends with its
        // block, so socket and arm below are again measured from the middle of the box.
        using (c.At(-4, 0, 1))
        {
            c.Turned(Steel, "M0 -21L13 -21L13 -22L0 -22Z", 0.3f);
            c.Turned(new(new(36, 32, 42), Grain.None, 1, 0, 0.8f), "M0 -22L14.6 -22L14.6 -22.8L0 -22.8Z", 0.2f);
            // Four grooves at radius 7, 8.9, 10.8 and 12.7. They keep between the label, which
            // ends at 4.6, and the rim at 14.6.
            for (var i = 0; i < 4; i++)
                c.Hoop(new(new(62, 56, 70), Grain.None, 1, 0, 0.9f), -22.8f, 7 + i * 1.9f, 0.18f);
            c.Turned(Makings.Glaze(new(200, 84, 56)), "M0 -22.6L4.6 -22.6L4.6 -23.2L0 -23.2Z", 0.2f);
            c.Ball(Steel, new(0, -23.4f, 0), 0.8f);
        }
        c.Socket(Brass, 17, 12);
        // The arm starts at x 17, z -12, right above the socket, and swings forward to the record.
        // The needle ends at x 4.4, z 9.6, about 12 from the middle of the turntable, so it comes
        // down on the outer grooves. Moving the socket or the record breaks this.
        c.Bend(Brass, 1.3f, 1, 0, new(17, -28, -12), new(17, -30, -6), new(12, -28.6f, 3), new(6, -26, 8));
        using (c.At(5.4f, -25.4f, 8.4f, 0, 66))
            c.Turned(Silver, "M0 0L2.8 0L2.8 -1.6L0 -1.6Z", 0.4f);
        c.Rod(Steel, 0.3f, 0.15f, 0, new(5, -25, 9), new(4.4f, -23, 9.6f));
    });

    private static void Socket(this Clay c, Material m, float x, float z)
    {
        // The depth is given as a distance to the back, hence the minus sign: the call with 12
        // puts the socket at z -12.
        using var there = c.At(x, 0, -z);
        c.Turned(m, "M0 -21L4 -21L2.4 -23L2.4 -28L3.4 -30L0 -30Z", 0.4f);
        // Hollows out the top. The cut starts at -28 and goes on to -31, past the rim at -30, so
        // that no skin of metal is left across the opening.
        c.Turned(Dark, "M0 -28L2 -28L2 -31L0 -31Z", 0.2f, cut: true);
    }

    public static Sculpture Press { get; } = new(c => ScrewPress(c));

    /// <summary>
    /// Raised by 8, the plate lets go, the thread below it disappears and the cover of the book
    /// lifts. ScrewPress derives all three from this one number.
    /// </summary>
    public static Sculpture PressLoose { get; } = new(c => ScrewPress(c, raised: 8));

    public static Sculpture PressWithBar { get; } = new(c =>
    {
        c.Put(PressLoose);
        c.Put(BarInPress!);
    });

    public static Sculpture BarInPress { get; } = new(c =>
    {
        // The frame lies at y -54.4, the middle of the brass head in ScrewPress. The head does not
        // move when the plate is raised, so one place serves for the bar.
        using var across = c.At(0, -54.4f, 0, 24, 0, 90);
        // This shift happens inside the rolled frame, so 16 along Y runs lengthwise through the
        // bar and centres it in the head. Swapped with the frame above, it would lower the whole
        // bar by 16.
        using var middle = c.At(0, 16, 0);
        c.Put(LibraryFinds.SteelBar);
    });

    /// <summary>Iron bands, straw, and a lock that asks for animals.</summary>
    public static Sculpture ChestShut { get; } = new(c =>
    {
        Trunk(c, isOpen: false);
        Lid(c);
    });

    /// <summary>What its wheels show once it is open.</summary>
    public static readonly string[] ChestOpensTo = ["gorilla", "octopus", "egyptian-bird"];

    /// <summary>The plate with the dots, in its bed over the wheels.</summary>
    public static Sculpture ChestDots { get; } = new(c =>
    {
        c.Block(Brass.Lit(0.2f), new(0, -22, 22.8f), new(24.4f, 3, 1), 0.4f);
        // The dots stand over the wheels: three around x -8.6, one at 0 and two around 8.6, the
        // same middles that ChestWheels computes. If the spacing of the wheels changes, these
        // numbers have to change with it.
        foreach (var x in new[] { -10.4f, -8.6f, -6.8f, 0, 7.7f, 9.5f })
            c.Ball(White, new(x, -22, 23.4f), new Vector3(0.7f, 0.7f, 0.4f));
    });

    /// <summary>With what its three wheels show.</summary>
    public static Sculpture ChestLocked(params string[] animals) => new(c =>
    {
        // Builds a new sculpture at each call, as the wheels differ. The shut chest is reused, and
        // the wheels lie on the brass plate that Trunk gives it.
        c.Put(ChestShut);
        c.Put(ChestWheels(animals));
    });

    public static Sculpture ChestWheels(params string[] animals) => new(c =>
    {
        for (var i = 0; i < animals.Length; i++)
        {
            // The spacing is 8.6, and taking 8.6 off centres exactly three wheels at -8.6, 0 and
            // 8.6. Fewer would sit to the left, and a fourth at 17.2 would lie beyond the edge of
            // the brass plate at 15. No names, no wheels.
            var x = i * 8.6f - 8.6f;
            c.Block(White, new(x, -14, 22.6f), new(7.8f, 9.4f, 2), 0.9f);
            c.Sign(Makings.Glaze(new(74, 44, 50)), animals[i], new(x, -14, 23.6f), 6.4f, 0.9f);
        }
    });

    public static Sculpture ChestEmpty { get; } = new(c => OpenTrunk(c));

    public static Sculpture ChestWithLamp { get; } = new(c =>
    {
        OpenTrunk(c);
        using var glowing = c.At(0, -21, 6, scale: 1.1f);
        c.Put(LibraryFinds.ColdLamp);
    });

    /// <summary>White gloves, for those who touch old things.</summary>
    public static Sculpture GloveBox { get; } = new(c => Gloves(c));

    public static Sculpture GloveBoxWithCloth { get; } = new(c =>
    {
        Gloves(c);
        // The two pairs of gloves lie at x -18 and -2, so the right third of the box is free for
        // the cloth.
        using var between = c.At(15, -4, 2, 10, scale: 0.9f);
        c.Put(LibraryFinds.Cloth);
    });

    /// <summary>One white glove with a blue hem, flat and empty as in a drawer.</summary>
    public static Sculpture Glove { get; } = new(c =>
    {
        var cotton = new Material(new(198, 198, 198), Grain.Cloth, 1, 0.6f);
        c.Cut(cotton, "M-4.6 0L4.6 0L3.4 -8L-3.4 -8Z", 1.3f, 0.5f);
        c.Block(new(new(66, 98, 176), Grain.Cloth), new(0, -0.8f, 0), new(9.6f, 1.7f, 1.7f), 0.5f);
        c.Ball(Dark, new(0, 0.2f, 0), new Vector3(4, 0.6f, 0.6f));
        c.Ball(cotton, new(0, -10, 0), new Vector3(4, 4.6f, 0.9f));
        // Four fingers and a thumb, each with half its length and its slant. The last one has x
        // above 4, so it starts lower, at -9.4 in place of -12.4, and leans out by 42 degrees.
        foreach (var (x, half, roll) in new[] { (-3f, 3.4f, -6f), (-1, 4.2f, -2), (1, 4, 2), (3, 3, 6), (4.6f, 2.6f, 42) })
            using (c.At(x * 0.95f, x > 4 ? -9.4f : -12.4f, 0, 0, 0, roll))
                c.Ball(cotton, new(0, -half * 0.8f, 0), new Vector3(1.1f, half, 0.6f), join: 0.3f);
    });


    /// <summary>It went out when the sea did.</summary>
    public static Sculpture ShipsLamp { get; } = new(c =>
    {
        var copper = Material.Copper.Lit(-0.04f);
        c.Turned(copper, "M0 0L11 0L11.6 -2L10.6 -9L7 -11.4L0 -11.4Z", 0.6f);
        c.Turned(Dark, "M0 -11L1.6 -11L1.4 -15L0 -15Z", 0.3f);
        // The curve bulges to a radius of about 9.5 halfway up. The wires below pass at 11 there,
        // so the cage stays clear of the glass.
        c.Turned(Material.Glass, "M0 -11.4L7 -11.4C10.4 -16 10.2 -24 7 -29L0 -29Z", 0.3f);
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, i * 60))
                c.Bend(copper, 0.6f, 0.6f, 0, new(0, -10, 9.4f), new(0, -16, 11), new(0, -24, 10.8f), new(0, -30, 8));
        c.Hoop(copper, -20, 10.9f, 0.6f);
        c.Turned(copper, "M0 -29L9.4 -29L8 -32L6 -33L6 -37L7.4 -38L3 -42L0 -42Z", 0.5f);
        c.Bend(Steel, 0.7f, 0.7f, 0, new(-9, -31, 0), new(-12, -40, 0), new(-6, -49, 0), new(0, -51, 0), new(6, -49, 0), new(12, -40, 0), new(9, -31, 0));
        using var plate = c.At(0, -5.4f, 11.2f);
        c.Block(Brass, default, new(9, 4.4f, 0.8f), 0.4f);
        c.Blush(copper, new(70, 140, 118, 150), new(8, -3, 8), 5);
        c.Blush(copper, new(70, 140, 118, 130), new(-6, -33, 6), 5);
    });

    /// <summary>Two frosted panes that leave a gap, as wide as an arm.</summary>
    public static Sculpture WindowAjar { get; } = new(c =>
    {
        var frost = new Material(new(166, 190, 212), Grain.Plaster, 0.6f, 0.5f, 0.5f);
        c.Block(new(new(26, 10, 24), Grain.None), new(0, -29, -33), new(60, 66, 2), 0.3f);
        // One loop makes both pairs of edges. The sign stands for left and right where it
        // multiplies x, and for above and below where it multiplies y around the middle at -29.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(new(new(44, 18, 36), Grain.Plaster), new(side * 31, -29, -16), new(2, 66, 34), 0.3f);
            c.Block(new(new(54, 22, 40), Grain.Plaster), new(0, -29 + side * 30.6f, -16), new(62, 2, 34), 0.3f);
            c.Block(Silver.Lit(-0.14f), new(side * 37, -29, 1), new(7, 66, 7), 1.4f);
            c.Block(Silver.Lit(-0.14f), new(0, -29 + side * 31, 1), new(80, 6, 7), 1.4f);
            foreach (var y in new[] { -29 - 20f, -29 + 20 })
                c.Ball(Brass, new(side * 37, y, 4.8f), 1.3f);
            // The frame sits at the hinge, and the pane reaches inwards from it, so the turn
            // swings the pane like a casement. With its edge it is 19.2 wide, of which 17.5 is
            // left across at 24 degrees. The inner edges stand at x ±15.5, and the gap is about
            // 31.
            using var pane = c.At(side * 33, -29, 0, side * -24);
            c.Block(frost, new(side * -9, 0, 0), new(18, 55, 1.2f), 0.4f);
            c.Block(Silver, new(side * -18, 0, 0), new(2.4f, 57, 2.6f), 0.7f);
            foreach (var end in new[] { -1, 1 })
                c.Block(Silver, new(side * -9, end * 28, 0), new(20, 2.4f, 2.6f), 0.7f);
            c.Ball(Brass, new(side * -17.6f, 2, 2.6f), 1.5f);
        }
    });

    /// <summary>What a cold lamp makes of the blackness: a wall, a nail, and hope.</summary>
    public static Sculpture LightBehindWindow { get; } = new(c =>
    {
        // The wall lies at z -31.4, just before the dark board of WindowAjar at -33, and hides it.
        // So it works as an overlay: put over the window it lights the space, and without it the
        // window stays black.
        c.Block(new(new(54, 104, 92), Grain.Plaster, 1, 0.5f) { Glow = 0.12f }, new(0, -29, -31.4f), new(58, 60, 1), 0.3f);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(-9, -41, -31), new(-9, -42, -17));
    });

    /// <summary>Steel, and no handle.</summary>
    public static Sculpture QuietDoor { get; } = new(c =>
    {
        var steel = Blue.Lit(-0.1f) with { Gloss = 0.3f };
        foreach (var side in new[] { -1, 1 })
            c.Block(Silver.Lit(-0.3f), new(side * 47, -100, 0), new(10, 210, 14), 1.4f);
        c.Block(steel, new(0, -100, -3), new(84, 208, 6), 1);
        foreach (var (y, high) in new[] { (-150f, 70f), (-56, 74) })
        {
            c.Block(steel.Lit(-0.24f), new(0, y, 0.4f), new(66, high, 1.4f), 0.5f);
            c.Block(steel.Lit(0.1f), new(0, y, 1), new(60, high - 6, 3), 1.3f);
        }
        // Eight rivets down each side, 22 apart, from y -178 to -24.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 8; i++)
                c.Ball(Silver, new(side * 38, -178 + i * 22, 0.8f), 1.4f);
        c.Keyhole(Brass);
        // The nod of 90 points the turned mount out of the door, so its height of 3 becomes depth
        // towards the front.
        using (c.At(0, -133, 3, 0, 90))
            c.Turned(Silver, "M0 1L10 1L9 -3L0 -3Z", 0.5f);
        c.Ball(new(new(236, 44, 36), Grain.None, 1, 0, 0.6f) { Glow = 0.9f }, new(0, -133, 6), new Vector3(7.4f, 7.4f, 4));
        // Two bars cross in front of the lamp. The bulb reaches 4 forward and 7.4 to the sides,
        // the bars pass at 5 and 8.4, so they cage it without touching.
        foreach (var roll in new[] { 0f, 90 })
            using (c.At(0, -133, 6, roll: roll))
                c.Bend(Silver, 0.5f, 0.5f, 0, new(0, -8.4f, 0), new(0, -5, 4.4f), new(0, 0, 5), new(0, 5, 4.4f), new(0, 8.4f, 0));
    });

    private static void Keyhole(this Clay c, Material m)
    {
        // The place is fixed in the coordinates of QuietDoor, with the middle at x 21, y -104. It
        // serves only a door whose front lies near z 0.
        c.Block(m, new(21, -104, 0.6f), new(8, 17, 1.6f), 0.8f);
        c.Ball(Dark, new(21, -106.4f, 1.2f), new Vector3(1.5f, 1.5f, 0.8f));
        c.Block(Dark, new(21, -103, 1.4f), new(1.3f, 5, 1), 0.3f);
    }

    /// <summary>Wrapped in felt, so that it is only felt.</summary>
    public static Sculpture Knocker { get; } = new(c =>
    {
        Material felt = new(new(72, 132, 166), Grain.Cloth, 1.4f, 0.8f), twine = new(new(240, 224, 186), Grain.Cloth);
        using (c.At(0, -9, 2))        // a lion holds the ring in his mouth
        {
            // Fourteen tufts in a full circle make the mane. Even and odd ones differ in shade,
            // and an even count keeps two equal ones from meeting where the circle closes.
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                c.Ball(Brass.Lit(i % 2 * 0.1f - 0.25f), new(sin * 7.4f, cos * 7.4f, 0), new Vector3(2.8f, 2.8f, 2.2f));
            }
            c.Ball(Brass, new(0, 0, 1), new Vector3(6.4f, 6.6f, 4));
            c.Ball(Brass.Lit(0.1f), new(0, -0.6f, 4.6f), new Vector3(1.5f, 3.4f, 1.6f), join: 1);
            c.Ball(Makings.Dark, new(0, 1.8f, 6.2f), new Vector3(1.5f, 0.9f, 0.8f));
            foreach (var side in new[] { -1, 1 })
            {
                c.Ball(Brass, new(side * 4.8f, -5.4f, 2), 1.9f);
                c.Ball(Brass.Lit(0.14f), new(side * 1.9f, 3.2f, 4.4f), new Vector3(2.3f, 1.8f, 1.8f));
                c.Ball(Makings.Dark, new(side * 2.8f, -1.6f, 4.4f), new Vector3(0.9f, 0.9f, 0.7f));
            }
        }
        // Gives a point on the ring for an angle counted from its lowest point, since y grows
        // downwards: angle 0 is y 14.6. Centre, radius and depth repeat those of the ring below,
        // so felt and twine follow it only as long as these numbers agree.
        Vector3 OnRing(float angle) => new(MathF.Sin(angle) * 9.6f, 5 + MathF.Cos(angle) * 9.6f, 6.4f);
        c.Ring(Brass, new(0, 5, 6.4f), 9.6f, 1.3f);
        // Nine points from -0.8 to 0.8 wrap the lower arc of the ring. Radius 2.5 swallows the
        // brass, which is 1.3 thick.
        c.Bend(felt, 2.5f, 2.5f, 0, [.. Enumerable.Range(-4, 9).Select(i => OnRing(i * 0.2f))]);
        // Each turn of twine is a stub about 0.4 long and 0.2 thicker than the felt, so it shows
        // as a band. The outer ones at 0.74 stay inside the ends of the felt at 0.8.
        foreach (var angle in new[] { -0.74f, 0, 0.74f })
            c.Rod(twine, 2.7f, 2.7f, 0, OnRing(angle - 0.02f), OnRing(angle + 0.02f));
    });

    /// <summary>Its bow, as it looks out of the keyhole; around the middle of its ground.</summary>
    public static Sculpture KeyInDoor { get; } = new(c =>
    {
        c.Ball(Steel, new(0, -6, 1.6f), new Vector3(1.4f, 1.4f, 2));
        c.Ring(Steel.Lit(0.16f), new(0, -6, 4.4f), 3.4f, 1);
        c.Bend(new(new(240, 214, 160), Grain.Cloth), 0.25f, 0.25f, 0, new(2, -3.6f, 5), new(3.4f, 1, 4.6f), new(4, 3, 4));
        using var tag = c.At(4, 6, 4, 0, 0, -8);
        c.Cut(Makings.Glaze(new(204, 44, 40)), "M-2.6 4L-2.6 -2L-1 -4L1 -4L2.6 -2L2.6 4Z", 0.7f, 0.2f);
    });

    /// <summary>Blind with dust, and put down where nobody would look.</summary>
    public static Sculpture LeaningMirror { get; } = new(c =>
    {
        using var leaning = c.At(0, 0, 0, 0, -24);
        c.Put(LibraryFinds.DustyMirror);
    });

    /// <summary>Three steps for whoever reads higher, and what he left on them.</summary>
    public static Sculpture StepsAndBooks { get; } = new(c =>
    {
        // Each step is 11 higher and 10 further back than the one before: treads at y -8, -19 and
        // -30, at z 12, 2 and -8.
        for (var i = 0; i < 3; i++)
        {
            c.Block(Oak.Lit(0.06f), new(0, -8 - i * 11, 12 - i * 10), new(34, 2.6f, 12), 0.8f);
            c.Block(Oak.Lit(-0.12f), new(0, -3.4f - i * 11, 7 - i * 10), new(32, 9, 2), 0.5f);
        }
        foreach (var side in new[] { -1, 1 })
            c.Rod(Oak, 1.6f, 1.6f, 0, new(side * 16, -1, 18), new(side * 16, -32, -12), new(side * 16, -1, -14));
        // The top tread ends at y -31.3, so the books stand on it at -31.4. The album is nodded by
        // 90 to lie flat and rests on the lowest tread in the same way, at -9.4 over -9.3.
        using (c.At(-2, -31.4f, -8, 24))
            c.Put(Finds.Books);
        using (c.At(4, -9.4f, 12, -20, -90, 0, 0.8f))
            c.Put(Finds.Album);
    });

    /// <summary>The sky as it was thought to be: the largest thing in the vault.</summary>
    public static Sculpture Armillary { get; } = new(c =>
    {
        c.Turned(Walnut.Lit(0.1f), "M0 0L26 0L26 -5L8 -10L5 -24L7 -60L12 -68L5 -74L0 -74Z", 1);
        // The largest ring has radius 50, so from -126 it reaches down to -76, and its thickness
        // brings it to the top of the stand at -74. The frame lasts to the end, and everything
        // below leans with it.
        using var sky = c.At(0, -126, 0, 24, 0, 20);
        foreach (var (turn, nod, wide) in new[] { (0f, 0f, 50f), (0, 90, 49), (60, 0, 47), (120, 0, 47) })
            using (c.At(0, 0, 0, turn, nod))
                c.Ring(Gold, default, wide, 1.7f);
        // The band with the beads is tilted against the other rings. The beads use the ring's own
        // radius of 43 and stand 30 degrees apart, so radius and ring change together.
        using (c.At(0, 0, 0, 0, 62))
        {
            c.Ring(Brass, default, 43, 2.6f);
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Ball(Makings.Glaze(new(40, 118, 130)), new(sin * 43, cos * 43, 2.4f), 1.7f);
            }
        }
        c.Rod(Brass, 0.9f, 0.9f, 0, new(0, -54, 0), new(0, 54, 0));
        c.Ball(new(new(70, 132, 160), Grain.None, 1, 0, 0.5f), default, 13);
        foreach (var (x, y, z) in new[] { (-5f, -4f, 10.6f), (4, 1, 11.6f), (-2, 7, 10), (8, -7, 7) })
            c.Ball(new(new(150, 160, 92), Grain.Stone), new(x, y, z), new Vector3(4.6f, 3.4f, 1.8f));
        c.Ball(new(new(244, 196, 92), Grain.None, 1, 0, 0.9f), new(36, -14, 18), 4);
        c.Ball(Silver, new(-27, 12, 20), 2.6f);
        c.Ball(Makings.Glaze(new(196, 80, 60)), new(14, 30, 18), 2.2f);
    });

    /// <summary>One more general. Only his pedestal is covered.</summary>
    public static Sculpture CoveredPedestal { get; } = new(c =>
    {
        Material sheet = new(new(66, 88, 136), Grain.Cloth, 0.5f, 0.4f), hem = new(new(112, 128, 166), Grain.Cloth, 0.5f, 0.4f);
        // This column only gives Cover its shape and is not drawn itself. The marble further down
        // is the real pedestal. It ends at y -30, above the hem at -22, so the cloth hides its
        // upper end.
        var column = new Sculpture(below => below.Turned(sheet, "M0 0L15 0L15 -96L20 -100L20 -106L0 -106Z", 1));
        c.Cover(column, sheet, hem, foot: -22, folds: 5, thick: 1);
        c.Turned(Marble.Lit(-0.1f), "M0 0L24 0L24 -6L18 -9L18 -30L0 -30Z", 1);
        // The column ends at y -106 and the cloth is 1 thick, so the bust stands on the cloth at
        // -107.
        using var head = c.At(0, -107, 0, 8);
        Bust(c, hasNose: true);
    });

    private static void Fork(Clay c)
    {
        // Three feet a third of a turn apart. Each bend starts at the stem, at y -48, and runs
        // outwards to a ball on the ground.
        foreach (var turn in new[] { 20f, 140, 260 })
            using (c.At(0, 0, 0, turn))
            {
                c.Bend(Brass, 1.5f, 1.2f, 0, new(0, -48, 1), new(0, -40, 5), new(0, -14, 14), new(0, -3, 25));
                c.Ball(Brass.Lit(-0.1f), new(0, -2, 26), 2.2f);
            }
        c.Turned(Brass, "M0 -40L3.4 -42L3.4 -48L1.8 -52L1.8 -70L3.2 -73L2 -77L0 -78Z", 0.5f);
        // Thirteen steps from 0 to 90 degrees draw a quarter of an ellipse, 26 wide and 28 high.
        // It leaves the stem at (0, -77), passes about (-18.4, -85.2) at step 6 and ends at (-26,
        // -105). The next call is the same arm with x mirrored, so both have to be changed
        // together.
        c.Bend(Brass, 1.6f, 1.3f, 0, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.PI / 24)).Select(at => new Vector3(-at.Sin * 26, -77 - (1 - at.Cos) * 28, 0))]);
        c.Bend(Brass, 1.6f, 1.3f, 0, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.PI / 24)).Select(at => new Vector3(at.Sin * 26, -77 - (1 - at.Cos) * 28, 0))]);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 25.6f, -106, 0), 2.6f);
    }

    /// <summary>
    /// Body of the glass case, without a front. It is not the method that Shrine calls as c.Case,
    /// which takes a material, a place and a size.
    /// </summary>
    private static void Case(Clay c)
    {
        c.Turned(Blue, "M0 0L46 0L46 -5L42 -7L42 -42L46 -45L46 -49L0 -49Z", 1);
        // Circle gives twelve places around the waist of the plinth, which also has radius 42. Its
        // height is thrown away: each rod runs from -9 to -41, between the two flared ends.
        foreach (var at in Circle(12, 42, -25))
            c.Rod(Blue.Lit(0.14f), 2.4f, 2.4f, 0, at with { Y = -9 }, at with { Y = -41 });
        c.Hoop(Gold, -45, 46, 1.2f);
        c.Hoop(Gold, -6, 46, 1);
        c.Block(Gold, new(0, -51, 0), new(92, 4.4f, 50), 1.4f);
        c.Block(Gold, new(0, -109, 0), new(92, 4, 50), 1.4f);
        c.Block(Gold.Lit(0.06f), new(0, -112.4f, 0), new(70, 3, 34), 1.2f);
        // The posts are 56 high for an opening of 53.8, so they run about 1 into the bars above
        // and below and leave no seam.
        foreach (var (x, z) in new[] { (-42, 21), (42, 21), (-42, -21), (42, -21) })
            c.Block(Gold, new(x, -80, z), new(3.4f, 56, 3.4f), 0.7f);
    }

    private static void Sun(Clay c, Material m, Vector3 at, float size)
    {
        // The shapes are drawn once and scaled by size / 8. The tips of the rays lie at 9 in these
        // units, so they reach a little past the given size: size 9 on the shutters gives 10.1.
        using var place = c.At(at.X, at.Y, at.Z, scale: size / 8);
        c.Ball(m, default, new Vector3(4.6f, 4.6f, 1.4f));
        for (var i = 0; i < 10; i++)
            using (c.At(0, 0, 0, roll: i * 36))
                c.Cut(m, "M-1.3 -5.4L1.3 -5.4L0 -9Z", 1, 0.2f);
    }

    /// <summary>
    /// The joins let shoulders, neck, head and jaw run into one another as if cut from one block.
    /// Their order counts, as each joined part needs the one before it to grow from.
    /// </summary>
    private static void Bust(Clay c, bool hasNose)
    {
        c.Turned(Marble.Lit(-0.14f), "M0 0L14 0L14 -3L9 -5L8 -9L0 -9Z", 0.8f);
        c.Ball(Marble, new(0, -17, 0), new Vector3(22, 10, 10));
        c.Ball(Marble, new(0, -21, 3), new Vector3(13, 8, 8), join: 4);
        c.Rod(Marble, 6.4f, 6, 3, new(0, -24, 0), new(0, -34, 0.6f));
        c.Ball(Marble, new(0, -46, 0.6f), new Vector3(11, 13.4f, 11.4f), join: 2);
        c.Ball(Marble, new(0, -37.6f, 4.4f), new Vector3(7, 5, 6.4f), join: 3);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Marble.Lit(-0.06f), new(side * 11, -44.4f, 0.4f), new Vector3(1.6f, 3.4f, 2.6f));
            c.Bend(Marble, 1.5f, 0.9f, 0, new(side * 1.8f, -49.4f, 11), new(side * 5, -50.6f, 10.4f), new(side * 8.4f, -48.6f, 7.6f));
            c.Ball(Marble.Lit(-0.12f), new(side * 4.6f, -46.4f, 9.6f), new Vector3(2.2f, 1.7f, 1.6f));
            c.Bend(Marble.Lit(0.02f), 1.9f, 0.7f, 0, new(side * 0.8f, -38.4f, 12), new(side * 4.6f, -37.4f, 11.2f), new(side * 8.6f, -39.4f, 8.6f), new(side * 10.6f, -42, 7.4f));
            c.Epaulette(Gold, side);
        }
        // The nose is a ridge with a tip. Without it a rough, flat patch in another stone marks
        // the break at the same spot.
        if (hasNose)
        {
            c.Rod(Marble, 1.4f, 1.9f, 0, new(0, -48.6f, 11.2f), new(0, -45.2f, 13.6f));
            c.Ball(Marble, new(0, -44.8f, 13), new Vector3(2.5f, 1.4f, 1.9f), join: 0.8f);
        }
        else
            c.Ball(new(new(152, 146, 146), Grain.Stone, 0.5f), new(0, -43.4f, 11.4f), new Vector3(2.2f, 3.2f, 0.9f));
        foreach (var (x, color) in new[] { (-8f, new SKColor(186, 50, 56)), (-3.4f, new(52, 92, 170)) })
        {
            c.Block(new(color, Grain.Cloth), new(x, -18, 11), new(2.8f, 5, 0.9f), 0.2f);
        }
        Sun(c, Gold, new(-8, -14, 11.6f), 2.8f);
        using (c.At(-3.4f, -14, 11.6f, roll: 45))
            c.Block(Gold, default, new(3.2f, 3.2f, 0.9f), 0.3f);
        // The outer two buttons sit 0.4 further back than the middle one, which follows the curve
        // of the chest.
        for (var i = 0; i < 3; i++)
            c.Ball(Gold, new(4, -22 + i * 4.4f, 11.4f - MathF.Abs(i - 1) * 0.4f), 1);
    }

    /// <summary>An epaulette with its fringe, which lies on the shoulder of a bust.</summary>
    private static void Epaulette(this Clay c, Material m, int side)
    {
        using (c.At(side * 14.6f, -24.6f, 0, roll: side * 23))
            c.Ball(m, default, new Vector3(6.2f, 1.3f, 6));
        // Nine strands fan out from front to back, at angles from -1.04 to 1.04 around the
        // shoulder. Each has three points further and further down, so it hangs over the edge and
        // does not stick out.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 4) * 0.26f);
            c.Rod(m.Lit(i % 2 * 0.1f), 0.7f, 0.6f, 0, OnShoulder(0.84f), OnShoulder(1.14f), OnShoulder(1.44f));

            // A point on an egg around (0, -17, 0), a trifle larger than the ball that makes the
            // shoulders in Bust, so the fringe lies on the marble. Down is the angle from the top.
            // The middle strand goes from x 16.6, y -23.9 at 0.84 to x 22.1, y -18.3 at 1.44.
            // Reshape the shoulders and these radii must follow.
            Vector3 OnShoulder(float down) => new(side * MathF.Sin(down) * cos * 22.3f, -17 - MathF.Cos(down) * 10.3f, MathF.Sin(down) * sin * 10.6f);
        }
    }

    /// <summary>
    /// Builds the whole figure from the feet up. Limbs are written for one side and multiplied by
    /// side, so both stay alike. Being armed only adds the screwdriver at the end, and the fist is
    /// closed either way.
    /// </summary>
    private static void Knight(Clay c, bool isArmed)
    {
        c.Block(Walnut.Lit(-0.1f), new(0, -2, 0), new(52, 4, 34), 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Plate.Lit(-0.06f), new(side * 10, -7, 6), new Vector3(5.6f, 3.6f, 11));
            c.Ball(Plate, new(side * 10, -7.4f, 12), new Vector3(4.6f, 2.8f, 4.4f));
            c.Rod(Plate, 5, 6.6f, 0, new(side * 10, -10, 0), new(side * 9.6f, -40, 0));
            c.Rod(Plate.Lit(-0.04f), 7, 8.2f, 0, new(side * 9.6f, -54, 0), new(side * 8.4f, -82, 0));
            c.Ball(Plate.Lit(0.08f), new(side * 9.8f, -48, 3), new Vector3(7, 6.6f, 6.4f));
            c.Ball(Brass, new(side * 9.8f, -48, 9.2f), 1.3f);
            c.Rod(Plate, 6, 5, 0, new(side * 23, -134, 0), new(side * 28, -112, 1));
            c.Ball(Plate.Lit(0.08f), new(side * 28, -110, 0), new Vector3(6, 6.4f, 6));
            c.Rod(Plate.Lit(-0.04f), 5, 4, 0, new(side * 28.4f, -108, 1), new(side * 30, -95, 3));
            foreach (var (x, y, wide) in new[] { (23.6f, -131f, 6.4f), (27.4f, -115.6f, 5.8f), (28.8f, -104.4f, 5.4f), (29.8f, -96, 5.4f) })        // rolled edges, and what holds them
            {
                c.Hoop(Plate.Lit(0.16f), y, wide, 0.8f, side * x, 1);
                foreach (var aside in new[] { -2.6f, 2.6f })
                    c.Ball(Brass, new(side * x + aside, y + 2.2f, 0.6f + wide), 0.6f);
            }
            foreach (var (x, y, z) in new[] { (26f, -123f, 6.6f), (29.6f, -100.6f, 6.2f), (9f, -66, 8) })            // old dents
                c.Ball(Plate.Lit(-0.16f), new(side * x, y, z), new Vector3(1.9f, 2.6f, 0.8f));
            // Three shoulder plates, narrower towards the arm. The term with 141 slides each lower
            // one outwards, by 0, 0.88 and 1.8, so that they follow the slope of the arm.
            foreach (var (y, wide) in new[] { (-141f, 11f), (-136.6f, 10.6f), (-132, 9.6f) })
                c.Ball(Plate.Lit(0.04f), new(side * (23 + (141 + y) * 0.2f), y, 0), new Vector3(wide, 5, wide));
            using (c.At(side * 30.5f, -89, 3, 0, 0, side * 90, 0.94f))
            {
                // The roll of side * 90 alone would point one hand down and the other up. The half
                // turn first reverses the hand's X and sets that right. It reverses Z as well, so
                // the fingers of this hand close towards the back.
                if (side > 0)
                    Gauntlet(c);
                else
                    using (c.At(0, 0, 0, 180))
                        Gauntlet(c);
            }
        }
        // Skirt, breast and back, each plate over the next.
        foreach (var (y, wide) in new[] { (-84f, 20f), (-90, 18.6f), (-96, 17.4f) })
            c.Garment(Plate.Lit(-0.08f - y % 4 * 0.01f), 0, 0, (new(0, y - 7, 0), wide - 1.6f, 11), (new(0, y, 0), wide, 13));
        c.Ball(Plate, new(0, -122, 0), new Vector3(20, 24, 14));
        c.Rod(Plate.Lit(0.14f), 0.9f, 0.9f, 0, new(0, -142, 11), new(0, -122, 14.6f), new(0, -102, 11));
        // Three rivets on each side of the breast, stepping outwards and down. Each sits 0.7
        // further back than the last, as the plate curves away.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                c.Ball(Brass, new(side * (12 + i), -134 + i * 9, 10 - i * 0.7f), 1);
        c.Turned(Plate.Lit(-0.06f), "M0 -140L10 -140L8 -148L0 -148Z", 1);
        // Helmet: a skull, a visor with its slits, and a plume that has seen better days.
        c.Ball(Plate, new(0, -160, 0), new Vector3(11.6f, 14.6f, 12.6f));
        c.Ball(Plate.Lit(0.08f), new(0, -157, 4), new Vector3(10.4f, 9, 11.4f));
        c.Block(Dark, new(0, -160.4f, 14.4f), new(14, 1.6f, 3), 0.6f);
        // Five breathing slits around the middle, 2.6 apart. The outermost lie 1.2 further back,
        // so they stay on the round of the visor.
        for (var i = 0; i < 5; i++)
            c.Block(Dark, new((i - 2) * 2.6f, -153, 14 - MathF.Abs(i - 2) * 0.6f), new(1, 5, 2.4f), 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 11.4f, -160, 2), 1.9f);
        c.Bend(Plate.Lit(0.1f), 1.5f, 1.2f, 0, new(0, -160, 12.6f), new(0, -173, 7), new(0, -175.4f, -1), new(0, -168, -10.6f));
        var feather = new Material(new(186, 50, 58), Grain.Cloth, 1.4f);
        // Five strands leave the helmet at one point and spread to x -6, -3, 0, 3 and 6 at their
        // ends. Each is a shade lighter than the last, which keeps them apart to the eye.
        for (var i = 0; i < 5; i++)
            c.Bend(feather.Lit(i * 0.05f - 0.1f), 2.6f, 0.8f, 0, new(0, -174, -3), new(i * 1.6f - 3, -184 - i, -8), new(i * 2.4f - 5, -182 - i * 1.4f, -17), new(i * 3 - 6, -172 - i, -22));
        if (isArmed)
            c.Put(HeldScrewdriver);
    }

    /// <summary>Plates that overlap, with rivets, and a thumb that closes the grip.</summary>
    private static void Gauntlet(Clay c)
    {
        c.Block(Plate.Lit(-0.05f), new(-4.4f, 0, -1.6f), new(6, 12, 6.6f), 2.4f);
        for (var i = 0; i < 3; i++)
            c.Ball(Plate.Lit(i * 0.05f), new(-6 - i * 0.7f, 0, 0.6f - i * 1.2f), new Vector3(2.4f, 6.4f, 3));
        // Four fingers, 2.8 apart, at y -4.2 to 4.2. Their joints rise from the back of the hand,
        // pass over the front and come down on the other side, so that they close around a handle
        // running along Y.
        for (var finger = 0; finger < 4; finger++)
        {
            var y = -4.2f + finger * 2.8f;
            Vector3[] joints = [new(-4, y, 2.6f), new(-0.6f, y + 0.1f, 4.7f), new(3.2f, y + 0.1f, 3.4f), new(4, y, 0.2f)];
            // Goes from the fingertip back to the knuckle. There is one joint more than there are
            // parts, so part + 1 stays in range. A part ends at radius 1.45 and the next starts at
            // 1.5, a small step that makes them read as separate plates.
            for (var part = 2; part >= 0; part--)
            {
                var (from, to) = (joints[part], joints[part + 1]);
                c.Rod(Plate.Lit(0.05f - part * 0.05f), 1.6f - part * 0.1f, 1.45f - part * 0.1f, 0, from, to);
                c.Ball(Plate.Lit(0.1f), from + new Vector3(0, 0, 0.3f), new Vector3(1.25f, 1.6f, 1.5f));
                c.Ball(Brass, from + new Vector3(0.2f, 0, 1.7f), 0.36f);
            }
        }
        // The thumb lies across the fingers.
        Vector3[] thumb = [new(-5, -5.4f, 1.4f), new(-4, -5.8f, 5.4f), new(-1.2f, -3, 7.6f), new(1.2f, 0.8f, 7.4f)];
        for (var part = 2; part >= 0; part--)
        {
            c.Rod(Plate.Lit(0.08f - part * 0.04f), 2.1f, 1.8f, 0, thumb[part], thumb[part + 1]);
            c.Ball(Plate.Lit(0.12f), thumb[part], new Vector3(1.7f, 1.9f, 1.8f));
            c.Ball(Brass, thumb[part] + new Vector3(0, -0.2f, 1.9f), 0.4f);
        }
    }

    private static void Cabinet(Clay c, bool isOpen)
    {
        // The feet flare: Sign moves each lower end 2 away from the middle in both directions, so
        // a leg at x -36 touches the ground at -38.
        foreach (var (x, z) in new[] { (-36, 12), (36, 12), (-36, -12), (36, -12) })
            c.Rod(Walnut, 2.6f, 1.6f, 0, new(x, -18, z), new(x + MathF.Sign(x) * 2, -1, z + MathF.Sign(z) * 2));
        c.Block(Lacquer, new(0, -66, 0), new(84, 98, 33), 2);
        // The cut has to follow the lacquered block and come before anything that should stay
        // whole. It reaches z 19, past the front at 16.5, so the front is open, and stops at z -3,
        // which leaves a back wall.
        if (isOpen)
            c.Block(new(new(92, 38, 106), Grain.Cloth, 1, 0.7f), new(0, -86, 8), new(68, 46, 22), 0.8f, cut: true);
        c.Block(Gold, new(0, -117, 0), new(92, 5, 39), 1.6f);
        c.Block(Gold.Lit(-0.1f), new(0, -17.6f, 0), new(88, 3.4f, 36), 1.2f);
        for (var i = 0; i < 3; i++)
        {
            c.Block(Lacquer.Lit(0.08f), new(0, -51.6f + i * 11.6f, 17), new(74, 10, 2.6f), 1);
            foreach (var side in new[] { -1, 1 })
                c.Ball(Gold, new(side * 18, -51.6f + i * 11.6f, 19.6f), 1.6f);
        }
    }

    private static void Shrine(Clay c)
    {
        c.Case(Walnut.Lit(0.1f), new(0, -31, 0), new(80, 62, 24), wall: 4);
        c.Block(new(new(84, 52, 112), Grain.Cloth, 1, 0.7f), new(0, -31, -7.4f), new(72, 54, 1), 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Gold, new(side * 38.6f, -31, 12.4f), new(3, 62, 2), 0.7f);
            c.Block(Gold, new(0, -31 + side * 29.6f, 12.4f), new(80, 3, 2), 0.7f);
            c.LampSocket(Brass, side * 15.5f);
        }
        c.Block(Walnut.Lit(0.02f), new(0, -6, 2), new(50, 4, 18), 1);
        c.Ball(new(new(156, 50, 96), Grain.Cloth, 1, 0.7f), new(0, -10.4f, 3), new Vector3(22, 5, 10));
        foreach (var (x, z) in new[] { (-21f, 8f), (21, 8) })
        {
            c.Ball(Gold, new(x, -9, z), 1.3f);
            c.Rod(Gold, 0.6f, 1, 0, new(x, -8, z), new(x + MathF.Sign(x), -4.6f, z + 1));
        }
        using var crown = c.At(0, -13, 3, 14, 0, -3, 1.36f);
        c.Put(Finds.Crown);
    }

    /// <summary>A socket below the upper board.</summary>
    private static void LampSocket(this Clay c, Material m, float x)
    {
        // The upper board ends at y -58 underneath, and the socket starts at -58.4, so it is let
        // into the wood. Its x of 15.5 and depth of 4 have to suit the lamps hung in the shrine.
        using var socket = c.At(x, 0, 4);
        c.Turned(m, "M0 -58.4L3.6 -58.4L2.4 -54L0 -54Z", 0.4f);
    }

    private static void Box(Clay c)
    {
        c.Block(Walnut.Lit(0.04f), new(0, -10, 0), new(48, 20, 40), 1.6f);
        c.Block(Walnut.Lit(-0.1f), new(0, -1.6f, 0), new(52, 3.2f, 44), 1.2f);
        c.Block(Walnut.Lit(0.14f), new(0, -11, 19.8f), new(40, 12, 1.6f), 0.7f);
        c.Block(Walnut.Lit(-0.06f), new(0, -11, 20.4f), new(36, 8.6f, 1), 0.4f);
        // Two note heads, the second 1.2 higher, each with a stem 1.3 to its right. The slanting
        // beam below joins the tops of the stems at (-2.7, -13.4) and (4.3, -14.6), so it repeats
        // what this loop works out.
        foreach (var (x, high) in new[] { (-4f, 0f), (3, -1.2f) })
        {
            c.Ball(Brass, new(x, -8.6f + high, 21.2f), new Vector3(1.6f, 1.2f, 0.6f));
            c.Rod(Brass, 0.4f, 0.4f, 0, new(x + 1.3f, -8.8f + high, 21.2f), new(x + 1.3f, -13.4f + high, 21.2f));
        }
        c.Rod(Brass, 0.6f, 0.6f, 0, new(-2.7f, -13.4f, 21.2f), new(4.3f, -14.6f, 21.2f));
        foreach (var (x, z) in new[] { (-23, 19), (23, 19), (-23, -19), (23, -19) })
            c.Ball(Brass.Lit(-0.1f), new(x, -1, z), 2.4f);
    }

    /// <param name="raised">How far its plate has let go of the book.</param>
    private static void ScrewPress(Clay c, float raised = 0)
    {
        c.Block(Iron, new(0, -2.4f, 0), new(58, 4.8f, 36), 1.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Iron.Lit(0.08f), 2.6f, 2.6f, 0, new(side * 23, -4, 0), new(side * 23, -40, 0));
            c.Ball(Brass, new(side * 23, -5.4f, 0), new Vector3(3.6f, 1.4f, 3.6f));
            c.Ball(Brass, new(side * 23, -47.4f, 0), 2.8f);
        }
        c.Bend(Iron.Lit(0.12f), 4, 4, 0, new(-25, -40, 0), new(-12, -43, 0), new(0, -44, 0), new(12, -43, 0), new(25, -40, 0));
        c.Ball(Iron.Lit(0.14f), new(0, -44, 0), new Vector3(7, 6, 6));
        // The spindle grows upwards from the plate, so its lower end moves with raised, to -26 for
        // 8. The text is a path, and invariant formatting keeps a decimal point in it whatever the
        // culture. A decimal comma would be misread.
        c.Turned(Silver, FormattableString.Invariant($"M0 {-18 - raised}L2.4 {-18 - raised}L2.4 -52L0 -52Z"), 0.3f);
        // Draws the thread where it can be seen. Turns 8 to 12 are left out, as they would lie in
        // the crossbeam around y -44. Turns below the raised plate are left out too: for 8, turn 3
        // at 6.9 goes and turn 4 at 9.2 stays.
        for (var i = 0; i < 14; i++)
            if (i is < 8 or > 12 && i * 2.3f >= raised)
                c.Hoop(Silver.Lit(-0.1f), -20 - i * 2.3f, 2.5f, 0.6f);
        c.Ball(Brass, new(0, -54.4f, 0), new Vector3(6, 4.4f, 6));
        c.Block(Dark, new(0, -54.4f, 4), new(3.6f, 3.6f, 6), 0.3f);
        // The cover below opens by as many degrees as the plate rises in units. Its free edge
        // climbs 38 * sin 8°, about 5.3, while the plate climbs 8, so the cover stays under the
        // plate. That holds for a raise of zero or more.
        c.Block(Iron.Lit(0.16f), new(0, -18 - raised, 0), new(42, 3.4f, 30), 1);
        // The book in it has no say. It opens a little as soon as it can.
        using (c.At(-19, -15.4f, 0, roll: -raised))
            c.Block(new(new(150, 50, 54), Grain.Leather, 1, 0.7f, 0.2f), new(19, 0, 0), new(38, 1.6f, 27), 0.5f);
        c.Block(new(new(150, 50, 54), Grain.Leather, 1, 0.7f, 0.2f), new(0, -5.6f, 0), new(38, 1.6f, 27), 0.5f);
        c.Block(new(new(150, 50, 54), Grain.Leather, 1, 0.7f, 0.2f), new(-18.6f, -10.5f, 0), new(1.8f, 11, 27), 0.8f);
        // Five blocks of pages, 1.6 thick and 1.6 apart, fill the space between the covers. Every
        // other one sticks out by 0.3 and differs in shade, so the edge does not look like one
        // solid block.
        for (var i = 0; i < 5; i++)
            c.Block(Paper.Lit(i % 2 * 0.1f - 0.03f), new(0.6f + i % 2 * 0.3f, -13.6f + i * 1.6f, -0.4f), new(36, 1.6f, 25.4f), 0.3f);
    }

    private static void Trunk(Clay c, bool isOpen)
    {
        var wood = Oak.Of(new(132, 82, 58));
        // Three boards, 8.8 apart. For the open chest the hollow is cut after the second board and
        // again after the third, because a board laid after a cut would fill it again. The cut
        // ends at y -5, so a floor remains.
        for (var i = 0; i < 3; i++)
        {
            c.Block(wood.Lit(i % 2 * 0.06f), new(0, -4.6f - i * 8.8f, 0), new(74, 8.6f, 42), 1);
            if (isOpen && i > 0)
                c.Block(wood.Lit(-0.5f), new(0, -20, 0), new(66, 30, 34), 0.7f, cut: true);
        }
        Bands(c, -26, -1);
        c.Block(Brass, new(0, -16, 21.6f), new(30, 17, 2), 1);
        c.Block(Dark, new(0, -22, 22.4f), new(25, 3.4f, 1), 0.4f);
    }

    private static void Bands(Clay c, float top, float foot)
    {
        foreach (var x in new[] { -29f, 29 })
        {
            foreach (var side in new[] { -1, 1 })
                c.Block(Iron, new(x, (top + foot) / 2, side * 21.4f), new(5.4f, foot - top, 1.6f), 0.7f);
            // Rivets start 4 below the upper end and are 7 apart. With -26 and -1 they fall on
            // -22, -15 and -8. The next would be -1, which is no longer above the foot. They are
            // set on the front only, while the bands lie front and back.
            for (var y = top + 4; y < foot; y += 7)
                c.Ball(Iron.Lit(0.2f), new(x, y, 22.2f), 1.1f);
        }
    }

    private static void Lid(Clay c)
    {
        // The turn of 90 makes the drawn arch the side view of the lid and its thickness of 74 the
        // width of the chest. Along the chest therefore means Z in this frame, which is why the
        // bands below take their x as depth.
        using var top = c.At(0, -27, 0, 90);
        c.Cut(Oak.Of(new(146, 92, 64)), "M-21 0L-21 -4C-19 -17 19 -17 21 -4L21 0Z", 74, 1);
        foreach (var x in new[] { -29f, 29 })
            using (c.At(0, 0, x))
                c.Cut(Iron, "M-22 0L-22 -4C-20 -18.4 20 -18.4 22 -4L22 0Z", 5.4f, 0.7f);
    }

    private static void OpenTrunk(Clay c)
    {
        var wood = Oak.Of(new(132, 82, 58));
        Trunk(c, isOpen: true);
        // The frame is the hinge, at the upper back edge of the chest. The lid stands up from it
        // and leans back by 8 degrees.
        using (c.At(0, -27, -21, 0, -8))
        {
            c.Block(wood.Lit(0.06f), new(0, -17, -4), new(74, 34, 8), 3);
            c.Block(wood.Lit(-0.36f), new(0, -17, 0.4f), new(64, 26, 1.4f), 0.6f);
            foreach (var x in new[] { -29f, 29 })
                c.Block(Iron, new(x, -17, -3.4f), new(5.4f, 35, 9.4f), 1);
        }
        // The dice are made anew from the same numbers at each run. Every straw draws x, z, turn,
        // height and shade in that order, so one more draw in the loop would shift the values of
        // all straws after it.
        var (straw, dice) = (new Material(new(222, 180, 98), Grain.Cloth), new Dice(new SKRect(2, 7, 1, 8)));
        c.Block(straw.Lit(-0.3f), new(0, -17, 0), new(65, 6, 33), 2);
        for (var i = 0; i < 70; i++)
        {
            var (x, z, turn) = (dice.Between(-28, 28), dice.Between(-13, 15), dice.Between(0, MathF.Tau));
            var (sin, cos) = MathF.SinCos(turn);
            var high = dice.Between(-24, -19);
            // A straw bends over its raised middle, with one end 0.6 lower than the other. Its
            // middle stays within 28 of the centre and it reaches 5 sideways, so its ends keep
            // inside the hollow, which is 66 wide.
            c.Rod(straw.Lit(dice.Between(-0.2f, 0.12f)), 0.55f, 0.45f, 0, new(x - cos * 5, high, z - sin * 4), new(x, high - 2.4f, z), new(x + cos * 5, high + 0.6f, z + sin * 4));
        }
        // The wheels go on last and show the names that open the chest. Trunk leaves their place
        // on the brass plate empty.
        c.Put(ChestWheels(ChestOpensTo));
    }

    private static void Gloves(Clay c)
    {
        var wood = Walnut.Lit(0.12f);
        c.Block(wood, new(0, -1, 0), new(54, 2, 32), 0.6f);
        // One loop makes the two ends and, in the second block, back and front. The back is 20
        // high and the front only 11, so that one can look in.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(wood, new(side * 26, -7, 0), new(2.4f, 14, 32), 0.7f);
            c.Block(wood.Lit(side * 0.04f), new(0, side < 0 ? -10 : -5.6f, side * 15), new(54, side < 0 ? 20 : 11, 2.4f), 0.7f);
        }
        c.Block(Brass, new(0, -6, 16.6f), new(11, 4.4f, 0.8f), 0.4f);
        c.Block(new(new(70, 84, 150), Grain.Cloth), new(0, -2.4f, 0), new(49, 1.4f, 27), 0.4f);
        // In pairs, one glove on the other.
        foreach (var x in new[] { -18f, -2 })
        {
            // A glove is modelled upright. The nod of -90 lays it down with its fingers to the
            // back, and the second one lies 1.4 higher and turned the other way, so both can be
            // seen.
            using (c.At(x, -4, 9, 10, -90))
                c.Put(Glove);
            using (c.At(x + 4.6f, -5.4f, 10, -14, -90))
                c.Put(Glove);
        }
    }
}
