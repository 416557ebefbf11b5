/*
 * Defines the story's main figures as Puppet values, put together from garment, head and trimming
 * helpers. The first lambda gives the basic garment for a pose, the head method hair and hat, and
 * Over what is worn or carried on top; Own is a pose that puts the hands where those things need
 * them. Over places its details from joints and fists, with Y growing downwards and the ground at
 * 0, so a prop's numbers and the hands in Own belong together. Where an apron or a band lies on a
 * coat, it repeats the coat's hoops, and both must change together.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.PuppetClothes;

namespace BrindleCove.Content.Kit;

/// <summary>
/// The people of the story from head to foot, each known by an outline and one colour (see <see cref="Cast"/>).
/// </summary>
public static partial class Puppets
{
    /// <summary>
    /// -1 is the side of the left hand and 1 that of the right, as Fist and Hand take them;
    /// multiplying an X by it mirrors a shape. C# doesn't fix the order of static initializers
    /// between the declarations of a partial class, so read this from lambdas and methods, not from
    /// a static initializer in another declaration.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    /// <summary>45, in curls, always on the telephone, with a sandwich in her apron.</summary>
    public static Puppet Mum { get; } = new((c, j) => Coat(c, j, Blue, Hoops(j, 42, 22), lap: 12), Curls)
    {
        Smile = Mouth.SmallSmile,
        Sleeves = Blue, Legs = Linen.Lit(-0.1f), Hair = Hairy(122, 70, 48), Shoes = Blue.Lit(-0.4f), Over = (c, j) =>
        {
            // MumHasTime uses this method as its whole Over, so whatever belongs to the telephone
            // stays out of it and is added here.
            MumsApron(c, j);
            // The receiver is placed in the head's frame, so it stays at ear and mouth when she
            // turns. The frame has to close before the cord, whose points are counted from the
            // neck, the hips and the fist.
            using (c.OnHead(j))
            {
                c.Bend(Enamel, 1.7f, 1.7f, 0, new(17, 0, 2), new(21, 6, 8), new(14, 13, 14.6f));
                c.Ball(Enamel, new(16.4f, 0.6f, 2), new Vector3(2.8f, 4.4f, 4.4f));
                c.Ball(Enamel, new(12, 12.6f, 15), new Vector3(4, 3.6f, 3));
            }
            var hand = j.Fist(-1);
            Cord(c, Enamel, j.Neck + new Vector3(14, -7, 18), j.Hips + new Vector3(34, -14, 34), hand + new Vector3(9, 13, 4));
            using (c.At(hand.X, hand.Y + 1, hand.Z, -12))
                Telephone(c);
        },
        Own = Pose.Standing with { RightHand = new(22.4f, -141, 10), LeftHand = new(-25, -92, 14), Grip = 0.6f, Look = -4 },
    };

    /// <summary>All that is <see cref="Puppet.Over"/> her dress once she has hung up.</summary>
    public static void MumsApron(Clay c, Pose j)
    {
        // The hoops repeat those of Mum's coat, 42 and 22, so the linen follows the dress.
        Apron(c, j, Linen, Hoops(j, 42, 22), 31, 34);
        var pocket = c.Skin(j.Back(-8), new(-0.34f, 0, 1));
        using var place = c.At(pocket.X, pocket.Y, pocket.Z, -14, 0, 8);
        // The layers stand side by side at X -3.3, -1.1, 1.1 and 3.3. Numbers 1 and 2 are the
        // filling: 1.5 thick instead of 2.8, and 0.6 higher, so they peep out between the slices.
        foreach (var (i, layer) in new[] { Straw, LampGreen.Lit(0.3f), Rose, Straw }.Index())
            c.Block(layer, new(i * 2.2f - 3.3f, i is 1 or 2 ? -2.6f : -2, 0), new(i is 1 or 2 ? 1.5f : 2.8f, 12, 7), 0.6f);
        Pocket(c, Linen.Lit(-0.1f), Blue, new(0, 5, 1), 14, 11);
    }

    /// <summary>47: Velmira's father, a locksmith, in a long coat with locks for buttons, a feather in his hat.</summary>
    public static Puppet Father { get; } = new((c, j) => Coat(c, j, Chestnut, Hoops(j, 62, 24), lap: 26), FeatherHat)
    {
        Smile = Mouth.ClosedSmile,
        Sleeves = Chestnut, Legs = Slate, Hair = Hairy(156, 140, 126), Shoes = Leather, Age = 1.15f, Over = (c, j) =>
        {
            Seam(c, Chestnut.Lit(-0.3f), j, 44, -54);
            foreach (var height in new[] { 26f, 14, 2 })
            {
                // A padlock built around one point on the coat: the shackle sits 2.4 above it, and
                // the keyhole 1 in front, which is just the front face of a body 2 deep. The
                // direction 0.1 puts the locks a little to one side of the seam.
                var place = c.Skin(j.Back(height), new(0.1f, 0, 1));
                c.Ring(Steel, place - new Vector3(0, 2.4f, 0), 1.6f, 0.5f);
                c.Block(Brass, place, new(5, 4.2f, 2), 0.6f);
                c.Ball(Black, place + new Vector3(0, 0, 1), 0.6f);
            }
            Scarf(c, j, Candle);
            var keys = c.Skin(j.Back(-4), new(-0.8f, 0, 1));
            using (c.At(keys.X, keys.Y + 17, keys.Z + 2.6f, -24, -6))
                c.Put(Finds.KeyRing);
            Patch(c, j, 26, 0.6f, Candle.Lit(-0.15f));
        },
        Own = Pose.Standing with { LeftHand = new(-12, -97, 18), Grip = 0.5f, Look = 6, Nod = 4 },
    };

    /// <summary>50, a lighthouse: tall and white, with a dark cap. One of his buttons was sewn on by his daughter.</summary>
    public static Puppet Maltrave { get; } = new((c, j) => Coat(c, j, White, Hoops(j, 66, 29, 15, 17), 1, lap: 30), LanternCap)
    {
        Smile = Mouth.SmallSmile with { Smile = 2.6f },
        Tired = 0.2f, Smirk = -1.2f,
        Sleeves = White, Legs = Slate, Hair = Hairy(112, 118, 118), Shoes = Black, Age = 1.25f, Over = (c, j) =>
        {
            // The band covers 42 to 56 below the hips and so ends 10 above the hem of a coat that
            // is 66 long. It is cut from the coat's own hoops, and is left out when he sits, since
            // the skirt then no longer hangs down.
            if (!IsSeated(j))
                Layer(c, j, Slate, Hoops(j, 66, 29, 15, 17), 1, 0.7f, j.Hips.Y + 42, j.Hips.Y + 56);
            Collar(c, j, White.Lit(-0.06f));
            Seam(c, White.Lit(-0.4f), j, 40, -40);
            // Standing he has eight buttons, seated the upper four. The rose one is on side 1 at
            // height 2, or at 16 when he sits, so that it is seen in both cases; these two heights
            // must stay in their lists.
            foreach (var height in IsSeated(j) ? new[] { 30f, 16 } : [30, 16, 2, -12])
                foreach (var side in Sides)
                    c.Ball(height == (IsSeated(j) ? 16 : 2) && side > 0 ? Rose : Slate, c.Skin(j.Back(height), new(side * 0.34f, 0, 1)),
                        new Vector3(2.1f, 2.1f, 1.1f));
        },
        Own = Pose.Standing with { LeftHand = new(-9, -86, -17), RightHand = new(7, -82, -19) }, Size = 1.13f,
    };

    /// <summary>44, a doctor in a wide hat, never without her square bag.</summary>
    public static Puppet Oriska { get; } = new((c, j) => Coat(c, j, Violet, Hoops(j, 54, 22), lap: 20), WideHat)
    {
        Smile = Mouth.ClosedSmile,
        Sleeves = Violet, Legs = Black, Hair = Hairy(44, 34, 44), Shoes = Black, Skin = Brown, Over = (c, j) =>
        {
            c.Garment(Violet.Lit(0.1f), 1.6f, 0, (j.Back(53), 7, 6.6f), (j.Back(44), 17, 11.6f), (j.Back(31), 23, 15.4f));
            // Finds the point on her front at a height, moved sideways by aside, so that the tubes
            // lie on the cape instead of passing through it.
            Vector3 On(float height, float aside) => c.Skin(j.Back(height), new(aside, 0, 1));
            // A stethoscope.
            c.Bend(Enamel, 0.9f, 0.9f, 0, On(52, -1.4f), On(44, -0.7f), On(34, -0.3f), On(27, 0), On(34, 0.3f), On(44, 0.7f),
                On(52, 1.4f));
            // The single tube starts at On(27, 0), the lowest point of the loop, so the two join.
            // The disc at 15 is 3.2 in half height and reaches up to 18.2, just over the tube's
            // end at 18.
            c.Rod(Enamel, 0.9f, 0.9f, 0, On(27, 0), On(18, 0.1f));
            c.Ball(Steel, On(15, 0.1f), new Vector3(3.2f, 3.2f, 1.4f));
            var hand = j.Fist(-1);
            using (c.At(hand.X, hand.Y, hand.Z, -34))
            {
                // The handle crosses Y 0, where the fist is, and ends at 8, inside a bag that
                // begins at 7.5 (its centre at 19 less half of 23). Moving the bag without the
                // handle would part them.
                c.Bend(Leather.Lit(-0.2f), 1, 1, 0, new(-7, 8, 0), new(-5.4f, 0, 0), new(5.4f, 0, 0), new(7, 8, 0));
                c.Block(Leather, new(0, 19, 0), new(31, 23, 13), 2);
                Stitches(c, Straw, new(0, 21, 6.6f), 27, 16);
                c.Block(Leather.Lit(-0.25f), new(0, 9, 0), new(32, 3.4f, 14), 1.2f);
                c.Block(Brass, new(0, 10.4f, 7), new(5, 4, 1.6f), 0.6f);
                // Two strips turned 45 degrees either way make a cross. They lie at Z 6.7, just in
                // front of the bag's face at 6.5.
                foreach (var roll in new[] { 45f, -45 })
                    using (c.At(4, 21, 6.7f, roll: roll))
                        c.Block(Fair.Lit(0.2f), default, new(13, 4, 1), 0.5f);
            }
        },
        Own = Pose.Standing with { LeftHand = new(-25, -80, 7), Look = -6, Nod = 3 },
    };

    /// <summary>24, a chemist with wild hair and goggles. Inspector, his rat, lives in his pocket.</summary>
    public static Puppet Dorric { get; } = DorricWith();

    /// <summary>The same for moments in which Inspector is somewhere else.</summary>
    public static Puppet DorricWith(bool rat = true) => new((c, j) => Coat(c, j, Turquoise, Hoops(j, 36, 21)), WildHair)
    {
        Sleeves = Turquoise, Legs = Slate, Hair = Hairy(204, 108, 48), Shoes = Leather, Skin = Fair, Girth = 0.9f,
            Over = (c, j) =>
        {
            Seam(c, Turquoise.Lit(-0.35f), j, 40, -34);
            c.Bow(Rose, c.Skin(j.Back(47), Vector3.UnitZ), 6);
            foreach (var height in new[] { 32f, 21, 10 })
                c.Ball(Linen, c.Skin(j.Back(height), new(0.12f, 0, 1)), new Vector3(1.5f, 1.5f, 0.9f));
            c.Blush(Turquoise, new(220, 80, 120, 200), c.Skin(j.Hips + new Vector3(0, 26, 0), new(-1, 0, 0.7f)), 4);
            // The lambda captures rat, so the choice made in DorricWith stays with that puppet
            // whatever pose it is given later.
            if (rat)
                Rat(c, c.Skin(j.Back(-5), new(-0.5f, 0, 1)));
        },
        Own = Pose.Standing with { LeftHand = new(-8, -98, 20), RightHand = new(9, -100, 20), Grip = 0.6f, Look = 5, Nod = 5 },
    };

    /// <summary>55, a burglar with a bowler, in a coat that belonged to somebody larger.</summary>
    public static Puppet Quorl { get; } = QuorlWith();

    /// <summary>The same for moments in which his hat or his cup is a thing by itself.</summary>
    /// <param name="cuffs">How wide his sleeves are where they are turned up.</param>
    public static Puppet QuorlWith(bool hat = true, bool cup = true, float cuffs = 8.6f) => new((c, j) =>
        Coat(c, j, Wine, Hoops(j, 71, 31, 20, 20), 3.4f, 1.5f, 9), hat ? Bowler : Bareheaded)
    {
        Smile = Mouth.HalfSmile,
        Tired = 0.2f,
        Sleeves = Wine, Legs = Black, Hair = Hairy(50, 44, 52), Shoes = Black, Skin = Fair, Girth = 1.4f, Age = 1.3f,
        Over = (c, j) =>
        {
            Collar(c, j, Wine.Lit(-0.16f));
            Seam(c, Wine.Lit(-0.4f), j, 40, -62);
            foreach (var height in new[] { 30f, 14, -2 })
                c.Ball(Brass, c.Skin(j.Back(height), new(0.14f, 0, 1)), new Vector3(2.4f, 2.4f, 1.2f));
            Patch(c, j, 34, -0.5f, Dust);
            foreach (var side in Sides)         // his sleeves are turned up, and still too long
            {
                // From wrist to fist, this gives both the direction and the length of the cuff, so
                // it turns with the hand. If the two are 10 apart, the cuff runs from 9 up the arm
                // to 2 past the wrist.
                var way = j.Fist(side) - j.Hand(side);
                c.Rod(Wine.Lit(-0.16f), cuffs, cuffs + 0.6f, 0, j.Hand(side) - way * 0.9f, j.Hand(side) + way * 0.2f);
            }
            var spoon = c.Skin(j.Back(27), new(0.6f, 0, 1));
            // The spoon's bowl is centred 10.4 above the pocket point with a half height of 3, so
            // its lower edge at 7.4 overlaps the handle, which ends at 8.
            c.Rod(Steel, 0.6f, 0.6f, 0, spoon, spoon + new Vector3(0.6f, -8, 0.4f));
            c.Ball(Steel, spoon + new Vector3(0.8f, -10.4f, 0.6f), new Vector3(2.2f, 3, 0.9f));
            // Leaves the whole Over, so the cup has to stay last: anything added after it would
            // vanish along with the cup.
            if (!cup)
                return;
            var hand = j.Fist(-1);
            using (c.At(hand.X, hand.Y, hand.Z + 1))
                Cup(c);
        },
        Own = Pose.Standing with { LeftHand = new(-22, -106, 20), Lean = 3, Grip = 0.7f, Nod = 3, Look = -6 },
    };

    /// <summary>60, broad, in a flat cap and dungarees. Her plait ends in a nut.</summary>
    public static Puppet Driver { get; } = new((c, j) => c.Garment(Dust.Of(new(160, 78, 58)), 0.8f, 0, Broad(j)), FlatCap)
    {
        Smirk = 0.7f,
        Sleeves = Dust.Of(new(160, 78, 58)), Legs = Yellow, Hair = Hairy(196, 190, 184), Shoes = Leather, Girth = 1.45f,
        Age = 1.25f, Over = (c, j) =>
        {
            // Broad is also what the shirt is made from, so the bib lies on it; give both the same
            // hoops.
            Bib(c, j, Yellow, Broad(j), 33, 10);
            foreach (var side in Sides)
                c.Ball(Brass, c.Skin(j.Back(30), new(side * 0.44f, 0, 1)), new Vector3(2.2f, 2.2f, 1.2f));
            var pocket = c.Skin(j.Back(20), Vector3.UnitZ);
            // The spanner is placed from the pocket's own point. Its ring is centred 12 up and
            // reaches down to 8.7 with its thickness (2.2 and 1.1), so it meets the shaft that
            // ends at 9.
            c.Rod(Steel, 1.1f, 1.1f, 0, pocket + new Vector3(3, 0, 1), pocket + new Vector3(4.4f, -9, 1.6f));
            c.Ring(Steel, pocket + new Vector3(4.8f, -12, 1.6f), 2.2f, 1.1f);
            Pocket(c, Yellow.Lit(-0.12f), Linen, pocket, 16, 11);
        },
        Own = Pose.Standing with { LeftHand = new(-25, -90, 9), RightHand = new(25, -90, 9), Grip = 0.8f },
    };

    /// <summary>30, keeper of the forest, in a jumper of his own wool, with his herbs in his apron. A firefly lives in his staff.</summary>
    public static Puppet Ilo { get; } = new((c, j) => Coat(c, j, Wool, Hoops(j, 18, 18.4f)), LongHair)
    {
        Smile = Mouth.SmallSmile,
        Sleeves = Wool, Legs = Dust.Of(new(84, 72, 56)), Hair = Hairy(58, 42, 36), Shoes = Leather, Skin = Tan, Over = (c, j) =>
        {
            // Two stripes in the jumper, the upper 3 high and the lower 1.4. Layer gets the higher
            // place first, which is the smaller Y, and the jumper's own hoops, so that the stripes
            // follow the wool.
            foreach (var (high, low) in new[] { (46f, 43f), (40, 38.6f) })
                Layer(c, j, Linen, Hoops(j, 18, 18.4f), 0, 0.5f, j.Back(high).Y, j.Back(low).Y);
            c.Garment(Wool.Lit(0.1f), 0, 0, (j.Back(57), 7.4f, 7), (j.Back(51), 8.4f, 8));
            Apron(c, j, Straw.Of(new(206, 160, 104)) with { Grain = Grain.Cloth }, Hoops(j, 18, 18.4f), 28, 24);
            var pocket = c.Skin(j.Back(19), new(0.2f, 0, 1));
            using (c.At(pocket.X, pocket.Y, pocket.Z))
            {
                for (var i = 0; i < 3; i++)
                    using (c.At(i * 3.4f - 3.4f, -3, 0, 0, 10, i * 16 - 16))
                        c.Cut(Leaf.Lit(i * 3 % 4 * 0.1f - 0.1f), "M0 2C3 -1 3 -6 0 -10C-3 -6 -3 -1 0 2Z", 1.4f, 0.5f);
                Pocket(c, Leather, Linen, new(0, 2, 0.6f), 12, 9);
            }
            var hand = j.Fist(1);
            // X is counted from the hand but Y from the ground, so the staff stands on the floor
            // at 0 and keeps its height however he holds it. The fist is put into its curve
            // between -60 and -150; a pose with the hand outside that range would fold the staff
            // back on itself.
            Vector3 On(float x, float y) => new(hand.X + x, y, hand.Z);
            var apple = j.Fist(-1) + new Vector3(1, -6, 1);
            c.Ball(Wine, apple, new Vector3(4.8f, 4.4f, 4.8f));
            c.Rod(Wood, 0.5f, 0.4f, 0, apple - new Vector3(0, 3.6f, 0), apple - new Vector3(-0.8f, 6.4f, 0));
            c.Bend(Wood, 2, 1.6f, 0, On(1, 0), On(0, -60), hand, On(-1, -150), On(2, -176), On(12, -182), On(17, -173),
                On(10, -166));
            // The lamp hangs from the crook's end at (10, -166): its top is at -165.4, and the
            // black cap at -165.6 covers the join.
            c.Ball(Glass.Of(new(222, 255, 120)) with { Glow = 0.8f }, On(10, -161), new Vector3(3.4f, 4.4f, 3.4f));
            c.Ball(Black, On(10, -165.6f), new Vector3(2, 1.8f, 2));
            foreach (var side in Sides)
                using (c.At(hand.X + 10, -164.6f, hand.Z - 1, side * 30, 0, side * 60))
                    c.Cut(Glass, "M0 0C3 -3 3 -8 0 -10C-3 -8 -3 -3 0 0Z", 0.6f, 0.2f);
        },
        Own = Pose.Standing with { RightHand = new(24, -104, 17), LeftHand = new(-15, -100, 25), Grip = 0.75f, Look = 4 },
    };

    /// <summary>11 for seven years: plaits, bare feet, and a book whose end she doesn't know.</summary>
    public static Puppet Sela { get; } = new((c, j) => Coat(c, j, Gold, Hoops(j, 52, 23), 2.2f, lap: 20), Plaits)
    {
        Smile = Mouth.Laugh,
        Sleeves = Gold, Legs = Fair, Hair = Hairy(176, 92, 46), Shoes = Fair, Skin = Fair, Age = 0.85f, Over = (c, j) =>
        {
            BareFeet(c, j, Fair);
            // A collar of petals: tilting the frame by 82 lays the circle nearly flat around the
            // neck, and 14 petals, 8 from its centre, are rolled about 25.7 degrees apart. The f
            // in 360f matters, since whole numbers would cut the step to 25 and leave a wider gap
            // at the end.
            using (c.At(j.Neck.X, j.Neck.Y + 2, j.Neck.Z, 0, 82))
                for (var i = 0; i < 14; i++)
                    using (c.At(0, 0, 0, roll: i * 360f / 14))
                        c.Ball(Linen, new(0, 8, 0), new Vector3(2.6f, 3, 1.8f));
            foreach (var height in new[] { 34f, 26 })
                c.Ball(Rose, c.Skin(j.Back(height), Vector3.UnitZ), new Vector3(1.6f, 1.6f, 1));
            Patch(c, j, 32, 0.5f, Rose);
            var hand = j.Fist(-1);
            using (c.At(hand.X + 1, hand.Y - 2, hand.Z + 2, -24, 0, -12))
            {
                // The pages are 4 deep and end at 2, while the covers, 1 thick at 2.2, start at
                // 1.7, so no slit shows. The covers are 1.6 taller, which leaves 0.8 of edge at
                // top and bottom.
                c.Block(Paper, default, new(16, 21, 4), 0.4f);
                foreach (var side in Sides)
                    c.Block(LampGreen, new(-0.6f, 0, side * 2.2f), new(17.4f, 22.6f, 1), 0.4f);
                c.Ball(Gold, new(0, -2, 3), new Vector3(3.4f, 3.4f, 0.7f));
                // The ribbon ends at Y 17, well past the cover's lower edge at 11.3, so that it is
                // seen hanging out of the book.
                c.Rod(Rose, 0.8f, 0.6f, 0, new(4, 10, 0), new(5, 17, 1));
            }
        },
        Own = Pose.Standing with { LeftHand = new(-12, -100, 18), Grip = 0.7f, Look = -6 }, Size = 0.78f, HeadSize = 1.2f,
    };

    /// <summary>9, the cook's boy. His swallow chick lives in the hat.</summary>
    public static Puppet Pim { get; } = new((c, j) => Coat(c, j, Porridge, Hoops(j, 64, 21), lap: 24), HugeHat)
    {
        Smile = Mouth.ClosedSmile,
        Sleeves = Porridge, Legs = Slate.Of(new(92, 108, 128)), Hair = Hairy(92, 58, 42), Shoes = Leather, Skin = Tan,
            Age = 0.8f, Over = (c, j) =>
        {
            // The hoops are those of his coat, 64 and 21, so the apron lies on it.
            Apron(c, j, Linen, Hoops(j, 64, 21), 32, 52);
            var hand = j.Fist(1);
            // The handle goes through the fist, from 7 below to 20 above. The bowl is centred 25
            // up with a half height of 7, so it takes in the handle's end.
            c.Rod(Wood, 1.3f, 1.3f, 0, hand + new Vector3(0, 7, -2), hand + new Vector3(3, -20, 7));
            c.Ball(Wood, hand + new Vector3(3.6f, -25, 8.6f), new Vector3(4.6f, 7, 2.4f));
        },
        Own = Pose.Standing with { RightHand = new(17, -103, 20), Grip = 0.85f, Nod = -4 }, Size = 0.66f, HeadSize = 1.3f,
    };

    /// <summary>The librarian: her collar is an open book, and nobody knows how many pencils are in her bun.</summary>
    public static Puppet MissQuill { get; } = new((c, j) => Coat(c, j, LampGreen, Hoops(j, 60, 18, 13, 11), 1.6f, lap: 28),
        PencilBun)
    {
        Smile = Mouth.HalfSmile,
        Tired = 0.14f,
        Sleeves = LampGreen, Legs = Black, Hair = Hairy(150, 146, 150), Shoes = Black, Girth = 0.84f, Age = 1.2f, Over = (c, j) =>
        {
            // The two halves of the book mirror each other around X 0, turned and rolled by side,
            // and meet in the middle like open pages. Only the height and the depth come from the
            // pose.
            foreach (var side in Sides)
                using (c.At(side * 9.4f, j.Back(43).Y, j.Back(43).Z + 11, side * 26, -16, side * -10))
                {
                    c.Block(Leather, new(0, 0, -1.2f), new(20, 18, 1.2f), 0.4f);
                    c.Block(Paper, default, new(18.6f, 16.6f, 1.8f), 0.6f);
                    // Five lines of print, 2.7 apart from -5.4 to 5.4, on the paper's face at Z
                    // 0.9. The last is 7 wide instead of 13, as at the end of a paragraph.
                    for (var line = 0; line < 5; line++)
                        c.Block(Slate, new(0, -5.4f + line * 2.7f, 0.9f), new(line == 4 ? 7 : 13, 0.5f, 0.3f), 0.1f);
                }
            var low = c.Skin(j.Back(24), Vector3.UnitZ);
            c.Bend(Wine, 1.2f, 1.2f, 0, j.Back(38) + new Vector3(0, 0, 13), low + new Vector3(0.6f, 0, 0.6f),
                low + new Vector3(-0.6f, 9, 0));
            // One point serves the card, its red line and the pocket, so they move together. The
            // card spans 10 above to 2 below it, and the pocket, centred 5 below, leaves the
            // written end in sight.
            var card = c.Skin(j.Back(-13), new(0.26f, 0, 1)) + new Vector3(0, 0, 1);          // it is due on Sunday
            c.Block(Paper, card - new Vector3(0, 4, 0), new(9, 12, 1.6f), 0.4f);
            c.Block(Wine, card + new Vector3(0, -7, 0.8f), new(5, 0.9f, 0.4f), 0.1f);
            Pocket(c, LampGreen.Lit(-0.2f), Linen, card + new Vector3(0, 5, -0.6f), 13, 12);
        },
        Own = Pose.Standing with { LeftHand = new(-9, -92, 18), RightHand = new(9, -94, 19), Grip = 0.5f, Nod = 5 },
    };

    /// <summary>The ship's cook, who tastes his cocoa.</summary>
    public static Puppet Cook { get; } = new((c, j) => c.Garment(Cocoa, 0.5f, 0, Round(j)), TallHat)
    {
        Smile = Mouth.SmallSmile,
        Sleeves = Cocoa, Legs = Slate, Hair = Hairy(62, 44, 40), Shoes = Black, Skin = Fair, Girth = 1.4f, Age = 1.35f,
            Over = (c, j) =>
        {
            // The apron must be given Round, as the coat is, or it would not follow his belly.
            Apron(c, j, Linen, Round(j), 27, 30, 0.5f);
            c.Blush(Linen, new(116, 66, 44, 240), c.Skin(j.Back(26), new(0.5f, 0, 1)), 4);
            c.Bow(Rose, c.Skin(j.Back(48), Vector3.UnitZ), 6);
            var hand = j.Fist(1);
            c.Rod(Steel, 1, 1, 0, hand + new Vector3(-2, 10, -2), hand + new Vector3(5, -30, 7));
            c.Ball(Steel, hand + new Vector3(6, -33, 9), new Vector3(7.4f, 6, 7.4f));
            // The cocoa is narrower than the ladle, 6.4 against 7.4, but reaches 40.2 above the
            // hand where the ladle stops at 39. That is why it shows as a filled top, with the
            // drip starting at its rim.
            c.Ball(Cocoa, hand + new Vector3(6, -36.6f, 9), new Vector3(6.4f, 3.6f, 6.4f));
            c.Bend(Cocoa, 1.4f, 0.8f, 0, hand + new Vector3(12, -35, 12), hand + new Vector3(13.4f, -30, 13),
                hand + new Vector3(13.4f, -26, 13));
        },
        Own = Pose.Standing with { RightHand = new(25, -104, 20), LeftHand = new(-22, -90, 16), Grip = 0.85f },
    };

    /// <summary>He wears a soup pot for a helmet, and a spoon behind his ear.</summary>
    public static Puppet Guard { get; } = new((c, j) => Coat(c, j, Orange, Hoops(j, 18, 20, 16, 17), 1, lap: 12), PotHelmet)
    {
        Tired = 0.2f,
        Sleeves = Orange, Legs = Slate, Hair = Hairy(70, 50, 44), Shoes = Black, Skin = Fair, Girth = 1.15f, Age = 1.4f,
        Over = (c, j) =>
        {
            // Belt and buckle are left out when he sits; the buttons, the napkin and the feather
            // stay. The belt repeats the coat's hoops, and the buckle at 6 lies between its edges
            // at 9 and 3.4.
            if (!IsSeated(j))
            {
                Layer(c, j, Black, Hoops(j, 18, 20, 16, 17), 1, 0.9f, j.Back(9).Y, j.Back(3.4f).Y);
                c.Block(Brass, c.Skin(j.Back(6), Vector3.UnitZ), new(7, 6.4f, 1.6f), 0.7f);
            }
            foreach (var height in new[] { 24f, 15 })
                foreach (var side in Sides)
                    c.Ball(Brass, c.Skin(j.Back(height), new(side * 0.5f, 0, 1)), new Vector3(1.8f, 1.8f, 1));
            var (chest, belly) = (c.Skin(j.Back(38), Vector3.UnitZ), c.Skin(j.Back(26), Vector3.UnitZ));
            // Standing, the napkin has a fixed tilt. Seated, it follows the line from chest to
            // belly: a belly 12 lower and 6 further forward gives 26.6 degrees and so a slope of
            // -28.6, while a flat front gives -2.
            var slope = IsSeated(j) ? -2 - MathF.Atan2(belly.Z - chest.Z, belly.Y - chest.Y) * 180 / MathF.PI : -20;
            using (c.At(0, j.Back(39).Y, chest.Z, 0, slope))      // a tea towel is his napkin, and it was pea soup
            {
                c.Cut(Linen, "M-10 -11C-3 -7 3 -7 10 -11L11 12L-11 12Z", 1.8f, 0.6f);
                foreach (var y in new[] { 5.6f, 8.8f })
                    c.Block(Blue, new(0, y, 0.6f), new(21.4f, 1.5f, 1.4f), 0.4f);
                foreach (var (x, y, size) in new[] { (-6f, 1.4f, 2.2f), (-3.4f, 3.4f, 1.3f), (5.4f, 0.4f, 1.5f) })
                    c.Blush(Linen, new(110, 158, 62, 240), new(x, y, 0.9f), size);
            }
            var feather = c.Skin(j.Back(27), new(-0.9f, 0, 1));         // for tickling, in his breast pocket
            using (c.At(feather.X, feather.Y + 4, feather.Z + 1, -30, 0, -14, 0.7f))
            {
                c.Cut(Turquoise, "M0 0C5 -6 7 -18 2 -31C-5 -22 -6 -8 0 0Z", 1.4f, 0.6f);
                c.Bend(Linen, 0.6f, 0.3f, 0, new(0, 6, 0.6f), new(0.6f, -14, 0.9f), new(1.8f, -28, 0.7f));
            }
        },
        Own = Pose.Standing with { Nod = 3, Look = 8 },
    };

    /// <summary>His cap has slipped over his eyes, so he catches what he can. Not the butterfly.</summary>
    public static Puppet Catcher { get; } = new((c, j) => Coat(c, j, Dust, Hoops(j, 18, 21)), ButterflyCap)
    {
        Smile = Mouth.HalfSmile,
        Sleeves = Dust, Legs = Dust.Of(new(104, 90, 84)), Hair = Hairy(120, 80, 46), Shoes = Leather, Skin = Fair, Girth = 1.15f,
            Age = 1.7f, Over = (c, j) =>
        {
            Seam(c, Dust.Lit(-0.35f), j, 36, -14);
            Scarf(c, j, Wine);
            // The carrot, its leaves and the pocket share one frame on the coat, so they tilt by
            // -20 as one. The carrot goes from 2 below to 7 above the frame's origin, and the
            // leaves start at 8, just over its thick end.
            var bait = c.Skin(j.Back(-4), new(-0.5f, 0, 1));
            using (c.At(bait.X, bait.Y, bait.Z + 0.8f, -20))
            {
                c.Rod(Orange, 1.4f, 2.2f, 0, new(0, 2, 0), new(1, -7, 0.6f));
                foreach (var side in Sides)
                    c.Bend(Leaf, 0.8f, 0.5f, 0, new(1, -8, 0.6f), new(1 + side, -12, 1), new(1 + side * 3.4f, -14.6f, 1.4f));
                Pocket(c, Dust.Lit(-0.16f), Linen, new(0, 4, 0), 13, 11);
            }
            var hand = j.Fist(1);
            // The net gets a frame of its own that starts at the right fist, so it goes with the
            // hand in other poses. Its direction leans 0.42 towards the left hand's side for each
            // 1 of Y.
            using (c.Along(hand, new(-0.42f, 1, 0.1f), new(0.1f, 0, 1)))
                Net(c);
        },
        Own = Pose.Standing with { RightHand = new(22, -102, 18), LeftHand = new(-27, -104, 22), Grip = 0.5f, Look = 5,
        Nod = -4 },
    };
}
