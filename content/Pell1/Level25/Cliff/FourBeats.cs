/*
 * Lays out the fight with sticks and paints what it needs. Arrange creates the manager, hands it
 * fencers, lights, buttons and sounds, and leaves the course of the game to it. Fencers supplies
 * the pictures of both people in the order of their stances, and LedgeView the ground below them.
 * Field and ground share the places and the foot line of LedgeView, so that feet, stones and
 * lights meet.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_25.MiniGame_01;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Two sticks, a flask between them, and the sun. Grandfather has taught them both: four beats, high or low.</summary>
public sealed class FourBeats : MiniGameDesign
{
    /// <summary>
    /// Size of a fencer's picture, and how far down in it the feet stand. PlatesAt is the height of
    /// the buttons on the field.
    /// </summary>
    private const int Wide = 660, High = 550, Foot = 520, PlatesAt = 730;

    /// <summary>Three pins hold her bun.</summary>
    public override Painting Heart { get; } = Hearts.Of("hairpin", new Prop(Fencers.Hairpin));

    protected override void Arrange()
    {
        // There is one place more than there are waves: each wave drives him one place back, from
        // the first to the fourth.
        var fight = Field.Add<FightManager>();
        (fight.Waves, fight.Delay) = (LedgeView.His.Length - 1, 4.6f);          // a hat wants to be seen
        (fight.AudioManager, fight.WinSound) = (Audio([CliffSounds.Ouch, InterfaceSounds.SmallClick, .. CliffSounds.Sticks, CliffSounds.Swish, CliffSounds.OnTheBun, .. CliffSounds.TuneSoFar]), Use(CliffSounds.WholeTune));
        // The last place gets no light, so there are as many lights as waves.
        foreach (var (i, place) in LedgeView.His[..^1].Index())
            fight.Stones.Add(Unlit($"stone {i} rings", StoneLight, new(place, LedgeView.Foot + 4)));
        // The last argument is where a fencer goes to strike, 214 short of the other's first
        // place: 808 - 214 = 594 for her, 452 + 214 = 666 for him.
        fight.Velmira = Fencer("Velmira", Fencers.Her, LedgeView.Hers, LedgeView.His[0] - 214);
        fight.Maltrave = Fencer("Maltrave", Fencers.Him, LedgeView.His, LedgeView.Hers[0] + 214);
        fight.HerTurn = Unlit("her turn", Turn, new(CloseUp.Width / 2f, PlatesAt));
        fight.Referee = Put("Inspector", Fencers.Referee[0], new(CloseUp.Width / 2f, LedgeView.Foot - 30));
        fight.Verdicts = [.. Fencers.Referee.Select(Use)];
        fight.middleButton = Put("strike", Slab, new(CloseUp.Width / 2f, PlatesAt), takesHits: true).Object.Add<MiddleButton>();
        // This glow hangs on the button, so its place is counted from the slab's own corner. The
        // glows of the plates are placed on the field instead.
        fight.middleButton.Glow = Unlit("strike glows", SlabLight, new(Slab.Width / 2f, Slab.Height / 2f), fight.middleButton.Object);
        for (var i = 0; i < 4; i++)
        {
            // Four in a row, 52 apart, at -78, -26, 26 and 78 from the middle.
            var place = new SKPoint(CloseUp.Width / 2f + (i - 1.5f) * 52, PlatesAt);
            // The dull pebble is simply there; its lit twin goes on the same spot and into
            // Counted, from left to right.
            Put($"pebble {i}", Pebble(isLit: false), place);
            fight.Counted.Add(Unlit($"pebble {i} counts", Pebble(isLit: true), place));
        }
        // High is 0 and low is 1, as in Plates and in CliffSounds.Sticks. Keep the three in step.
        foreach (var (i, name) in new[] { "high", "low" }.Index())
        {
            var place = new SKPoint(i == 0 ? 330 : 930, PlatesAt);
            var button = Put(name, Plates[i], place, takesHits: true).Object.Add<AttackButton>();
            button.Glow = Unlit($"{name} glows", PlateLight, place);
            fight.Buttons.Add(button);
        }
    }

    private Fencer Fencer(string name, Painting[] looks, float[] places, float near)
    {
        // The spot is 180 wide and its middle, 90, 90, is where the feet are. What hangs on it is
        // counted from its corner.
        var spot = Spot(name, new(places[0], LedgeView.Foot), 180);
        Put("shadow", Shadow, new(90, 92), on: spot);
        var fencer = spot.Add<Fencer>();
        // A picture is placed by its middle, but the feet are at 520 of 550. 90 + 275 - 520 = -155
        // lifts it until the feet meet the middle of the spot.
        fencer.Picture = Put("look", looks[0], new(90, 90 + High / 2f - Foot), on: spot);
        // An unseen area for the body, from the foot line at 90 up to -260.
        var touch = spot.Area("body", SKRectI.Create(0, -260, 180, 350)).Add<Image>();
        touch.Opacity = 0;
        fencer.Looks = [.. looks.Select(Use)];
        // Places are given in pixels of the close-up, and Local turns them into what the fencer
        // moves by. Near is treated likewise.
        fencer.Places = [.. places.Select(x => Local(new(x, LedgeView.Foot)))];
        fencer.Near = Local(new(near, LedgeView.Foot));
        return fencer;
    }

    /// <summary>
    /// Drawn at LedgeView.Unit, the scale of the ledge, so people and stones fit each other.
    /// </summary>
    public static Painting Look(string name, Sculpture who, float turn) => Cutout.Piece(name, Wide, High, p => p.PutAt(who.Seen(turn, 3), Wide / 2f, Foot, LedgeView.Unit, Footing.Free), brightness: 0.96f);

    private static readonly Painting Shadow = Cutout.Piece("shadow-of-a-fencer", 220, 60, p =>
    {
        using var oval = Paths.Oval(new SKRect(30, 18, 190, 42));
        p.SoftFill(oval, new SKColor(60, 30, 80).Fade(0.5f), 8);
    }, brightness: 1);

    private static readonly Painting StoneLight = Cutout.Piece("stone-that-rings", 200, 130, p => p.Later(q =>
    {
        using var stone = Paths.Oval(new SKRect(40, 50, 160, 82));
        q.SoftFill(stone, new SKColor(255, 214, 110).Fade(0.95f), 6);
        q.Glow(100, 66, 90, new(255, 196, 90), 0.7f);
    }), brightness: 1);

    /// <summary>About both plates, high and low.</summary>
    private static readonly Painting Turn = Cutout.Piece("her-turn", 1000, 220, p => p.Later(q =>
    {
        // 300 to either side of the picture's middle, as the plates are on the field at 330 and
        // 930.
        foreach (var x in new[] { 200f, 800 })
        {
            using var about = Paths.Box(new SKRect(x - 130, 40, x + 130, 180), 50);
            q.SoftFill(about, new SKColor(255, 226, 150).Fade(0.75f), 20);
        }
    }), brightness: 1);

    /// <summary>A slab of stone below the four pebbles.</summary>
    private static readonly Painting Slab = Cutout.Piece("slab-to-strike", 290, 140, p => p.PutAt(new Sculpture(c =>
    {
        c.Block(CliffClay.Stonework.Lit(-0.12f), default, new(52, 22, 6), 3);
        c.Block(CliffClay.Stonework.Lit(0.1f), new(0, 0, 1.6f), new(47, 17, 5), 2);
    }).Seen(0, 0), 145, 70, 5, Footing.Free), brightness: 0.95f);

    private static readonly Painting SlabLight = Cutout.Piece("slab-shines", 380, 230, p => p.Later(q =>
    {
        // The slab is 52 by 22 at 5 pixels each, so 260 by 110; this box of 256 by 106 lies just
        // within its edge, and the blur does the rest.
        using var slab = Paths.Box(new SKRect(62, 62, 318, 168), 18);
        q.SoftFill(slab, new SKColor(255, 204, 96).Fade(0.8f), 12);
        q.SoftLine(slab, new SKColor(255, 236, 170), 9, 4);
    }), brightness: 1);

    private static readonly Painting PlateLight = Cutout.Piece("plate-shines", 330, 220, p => p.Later(q =>
    {
        // 240 by 130 about a plate of 230 by 120: 5 pixels show all round before the blur.
        using var plate = Paths.Box(new SKRect(45, 45, 285, 175), 34);
        q.SoftFill(plate, new SKColor(255, 214, 120).Fade(0.62f), 12);
    }), brightness: 1);

    /// <summary>A hat and a boot.</summary>
    private static readonly Painting[] Plates = [Plate("high", "top-hat", -1), Plate("low", "boots", 1)];

    /// <summary>
    /// Way picks the arrow, up for -1 and down for 1. The three blocks get smaller towards the
    /// viewer, so a rim of stone and one of brass stay visible.
    /// </summary>
    private static Painting Plate(string name, string sign, int way) => Cutout.Piece($"plate-{name}", 260, 150, p => p.PutAt(new Sculpture(c =>
    {
        c.Block(CliffClay.Stonework, default, new(46, 24, 6), 3);
        c.Block(Brass, new(0, 0, 1.4f), new(42, 20, 5), 2);
        c.Block(Navy.Painted(), new(0, 0, 2.4f), new(39, 17, 5), 1.6f);
        c.Sign(White, sign, new(-9, 0, 5), 13, 0.8f);
        c.Cut(Glaze(new(255, 206, 96)), way < 0 ? "M9 -6L16 2L12 2L12 6L6 6L6 2L2 2Z" : "M9 6L16 -2L12 -2L12 -6L6 -6L6 -2L2 -2Z", 12, 0.5f);
    }).Seen(0, 0), 130, 75, 5, Footing.Free), brightness: 0.95f);

    /// <summary>
    /// Both kinds have the same shape and size, so the lit one covers the dull one exactly.
    /// </summary>
    private static Painting Pebble(bool isLit) => Cutout.Piece(isLit ? "pebble-that-counts" : "pebble", 70, 60, p => p.PutAt(new Sculpture(c =>
        c.Ball(isLit ? new Material(new(255, 210, 96), Grain.None) { Glow = 0.8f } : CliffClay.Stonework.Lit(-0.2f), default, new Vector3(4.4f, 3.4f, 3))).Seen(0, 0), 35, 30, 4.6f, Footing.Free), brightness: 0.95f);
}

/// <summary>How the two stand there; the order is that of <see cref="Stance"/>.</summary>
internal static class Fencers
{
    /// <summary>
    /// The stance that the others are varied from. It has to stay above them and above Her and Him,
    /// since static members are filled from top to bottom.
    /// </summary>
    private static readonly Pose Waits = Pose.Standing with { LeftFoot = (new(-9, -8, -12), 0), RightFoot = (new(9, -8, 16), 0), LeftHand = new(-20, -84, -12), RightHand = new(16, -106, 30), Hips = new(0, -83, 0), Lean = 4 };

    /// <summary>
    /// Mostly the right hand tells them apart: 34 higher than in Waits, or 14 lower.
    /// </summary>
    private static readonly Pose High = Waits with { RightHand = new(13, -140, 36), Lean = 8, Nod = -6 }, Low = Waits with { RightHand = new(13, -92, 42), Lean = 14, Nod = 6 };

    /// <summary>
    /// A lunge: the hips sink by 11, the feet go from 28 to 84 apart, and the hand reaches 26
    /// further forward.
    /// </summary>
    private static readonly Pose Strikes = Waits with { Hips = new(0, -72, 8), LeftFoot = (new(-8, -10, -44), 20), RightFoot = (new(9, -8, 40), 0), LeftHand = new(-20, -104, -32), RightHand = new(10, -122, 56), Lean = 20, Nod = -8, Wind = 10 };

    private static readonly Pose Bows = Pose.Standing with { LeftHand = new(-4, -118, 17), LeftGrip = 0.1f, RightHand = new(26, -97, 16), Lean = 14, Nod = 14 };

    public static Sculpture Hairpin { get; } = new(c =>
    {
        using var roll = c.At(0, 0, 0, 0, 0, 24);
        c.Bend(Brass, 1.1f, 1, 0, new(-3, 0, 0), new(-3.4f, -22, 0), new(0, -27, 0), new(3.4f, -22, 0), new(3, 0, 0));
        c.Ball(Glaze(new(236, 84, 90)), new(0, -28, 0), 4.4f);
    });

    /// <summary>
    /// Eight looks: waiting, high, low, striking high and low, hit, beaten, bowing. Him has to keep
    /// the same order. The number after each pose is the angle of the stick: 62 points 28 degrees
    /// above level, 112 points 22 below.
    /// </summary>
    public static Painting[] Her { get; } = Looks("velmira-fences", 52,
        Armed(Puppets.Velmira, Waits with { Face = Feeling.Calm }, 48), Armed(Puppets.Velmira, High with { Face = Feeling.Calm }, 62), Armed(Puppets.Velmira, Low with { Face = Feeling.Calm }, 112),
        Armed(Puppets.Velmira, Strikes with { RightHand = new(10, -136, 52), Face = Feeling.Glad }, 62), Armed(Puppets.Velmira, Strikes with { RightHand = new(10, -88, 54), Nod = 4, Face = Feeling.Glad }, 118), Armed(Loose(0.5f), Waits with { LeftHand = new(-12, -168, 6), LeftGrip = 0.2f, Lean = -8, Face = Feeling.Surprised }, 20),
        Sitting(), Armed(Puppets.Velmira, Bows with { Face = Feeling.Glad }, 176));

    /// <summary>
    /// Turned by -52 where she is turned by 52, so they face each other. His two blows share one
    /// pose, and only the stick differs, 82 or 100.
    /// </summary>
    public static Painting[] Him { get; } = Looks("maltrave-fences", -52,
        Armed(Puppets.Maltrave, Waits with { Face = Feeling.Stern }, 48), Armed(Puppets.Maltrave, High with { Face = Feeling.Stern }, 62), Armed(Puppets.Maltrave, Low with { Face = Feeling.Stern }, 112),
        Armed(Puppets.Maltrave, Strikes with { Face = Feeling.Stern }, 82), Armed(Puppets.Maltrave, Strikes with { Face = Feeling.Stern }, 100),
        Armed(Puppets.Maltrave, Waits with { Lean = -10, LeftHand = new(-26, -132, 10), LeftGrip = 0, Face = Expression.Of(Feeling.Surprised) with { Jump = 17 } }, 8),
        Armed(Puppets.Maltrave, Waits with { Lean = -6, RightHand = new(34, -150, 8), LeftHand = new(-28, -120, 14), LeftGrip = 0, LeftFoot = (new(-9, -30, 12), 20), Face = Feeling.Surprised }, -40),
        Armed(Puppets.Maltrave, Bows with { Face = Feeling.Calm }, 176));

    /// <summary>He watches, he is delighted, he can't look.</summary>
    public static Painting[] Referee { get; } = [.. new[] { Animals.Inspector, Animals.InspectorDancing, Animals.InspectorIn(new RatPose(new(-5, -27, 13), new(5, -27, 13), new(6, -1, 5))) }
        .Select((look, i) => Cutout.Piece($"inspector-sees-to-it-{i}", 150, 140, p => p.PutAt(look.Seen(0, 3), 75, 116, 2, Footing.Free), brightness: 0.96f))];

    /// <summary>Towards the other one: 0 is up, 90 level.</summary>
    private static Sculpture Armed(Puppet who, Pose pose, float nod) => CliffClay.Fencing(who, pose, 0, nod);

    /// <summary>A pin is gone, and so is the view.</summary>
    /// <param name="share">Of her face that can't be seen.</param>
    private static Puppet Loose(float share) => Puppets.Velmira with
    {
        Head = (c, her) =>
        {
            c.Ball(her.Hair, new(0, -4.4f, -2.8f), new Vector3(13, 12.4f, 12));
            c.Ball(her.Hair, new(0, 4, -6), new Vector3(12, 14, 9), join: 3);
            // Nineteen strands, fanned to about 98 degrees on either side of the front.
            for (var i = -9; i <= 9; i++)
            {
                var turn = i * 0.19f;
                // Leaves a gap to look through. With a share of 0.5 the strands between -0.9 and
                // -0.3 are missing, which are numbers -4 to -2; with 1 none is missing and the
                // face is covered.
                if (turn < 1 - share * 2.6f && turn > -0.9f && share < 1)
                    continue;
                var (sin, cos) = MathF.SinCos(turn);
                c.Bend(her.Hair.Lit(i % 2 * 0.06f), 1.9f, 1, 0.4f, new(0, -17, -2), new(sin * 12, -10, cos * 11), new(sin * 14.6f, 3, cos * 14), new(sin * 14 + i % 3, 17 + i % 2 * 3, cos * 13));
            }
        },
    };

    /// <summary>On the stone, behind all of her hair. The stick lies there, too.</summary>
    private static Sculpture Sitting() => new(c =>
    {
        // Sitting so low, some of her would reach through the ground; whatever is below 0 is cut
        // away.
        c.Put(Loose(1).In(Pose.Sitting with
        {
            Hips = new(0, -24, -8), Lean = 10, IsLeaning = false, LeftFoot = (new(-13, -8, 54), -20), RightFoot = (new(14, -8, 50), -20), LeftHand = new(-20, -12, 14), RightHand = new(20, -12, 16), Nod = 10,
        }, (all, _) => all.CutBelow(0)));
        // This stance doesn't go through Armed, so the stick has to be put in here, tipped by 90
        // degrees to lie beside her.
        using (c.At(40, -3, 10, 0, 90))
            c.Put(CliffClay.Raised);
    });

    /// <summary>
    /// The index becomes part of the name, so each stance has a cutout of its own, and the order of
    /// the arguments is the order of the looks.
    /// </summary>
    private static Painting[] Looks(string name, float turn, params Sculpture[] stances) => [.. stances.Select((stance, i) => FourBeats.Look($"{name}-{i}", stance, turn))];
}

/// <summary>A ledge between two people, a flask on its post, and half a sun.</summary>
internal sealed class LedgeView() : CliffView(1003, 540, Unit, above: 3, far: 700)
{
    /// <summary>
    /// Pixels to one unit of the set, and the pixel row on which both people stand.
    /// </summary>
    public const float Unit = 1.9f, Foot = 606;

    /// <summary>Where each of them stands, and where after every hit.</summary>
    public static readonly float[] Hers = [452, 352, 252, 172], His = [808, 892, 976, 1060];

    /// <summary>
    /// The foot line in units of the set, counted from the middle of the picture; x is converted in
    /// the same way for the stones below.
    /// </summary>
    private const float Floor = (Foot - CloseUp.Height / 2f) / Unit;

    private static readonly LedgeView View = new();
    public static Painting Ground { get; } = View.Background("ledge-before-the-sun");

    /// <summary>
    /// Takes the clear dawn in place of the blurred room, with the sun at 630, 356, between the two
    /// fencers.
    /// </summary>
    protected override void Behind(Painter p) => Dawn.Behind(p, 630, 356);

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            var dice = new Dice(new SKRect(25, 4, 26, 5));
            // Slabs 22 high, centred 11 below Floor, so their tops are level with it. They are 123
            // wide and 124 apart.
            for (var i = 0; i < 7; i++)
                c.Block(CliffClay.Rock.Lit(0.05f - i % 3 * 0.03f), new(i * 124 - 372, Floor + 11, -14), new(123, 22, 108), 4);
            for (var row = 0; row < 4; row++)
                for (var x = -430f; x < 430;)
                {
                    // Widths are thrown until the row is full. Each block is 22 wider than its
                    // step, so neighbours overlap, and only the first, at -430, has nothing to
                    // join.
                    var wide = dice.Between(70, 170);
                    using (c.At(x + wide / 2, Floor + 40 + row * 42 + dice.Between(-6, 6), -22 + dice.Between(-14, 10), dice.Between(-12, 12), dice.Between(-8, 8), dice.Between(-7, 7)))
                        c.Block(CliffClay.Rock.Lit(dice.Between(-0.16f, 0.02f) - row * 0.04f), default, new(wide + 22, 54, 96), 11, x < -429 ? 0 : 7);
                    x += wide;
                }
            // Seven stepping stones, from the same places the fencers use. Her last place has
            // none.
            foreach (var (i, x) in Hers[..^1].Concat(His).Index())
                c.Block(CliffClay.Stonework.Lit(0.06f + i % 2 * 0.05f), new((x - CloseUp.Width / 2f) / Unit, Floor - 0.6f, 12), new(47, 5, 40), 2.2f);
        });
        set.Put(CliffClay.GatePost, 0, Floor, -14, 0, scale: 0.96f);
        // The flask stands on top of the post, so 0.96 has to be the same as the post's scale
        // above.
        set.Put(WakingDrops.Cloudy, 0, Floor - CliffClay.Post * 0.96f, -14, scale: 2.4f);
    }
}
