/*
 * Plays the test in which a woman finds out whom the dot on a big screen follows, and draws the
 * view for it. WhoIsTheDot sets up four steps: she walks, hops, lays down the collar, then the
 * phone, and only with the phone on the tray does the dot stay behind. Goes writes one walk into a
 * clip, with the things that WhoIsTheDot has put into fields. The TheDot class places the parts in
 * its set under names and fetches the paintings by the same names; the clips then shift them in
 * pixels from where they stand.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>
    /// WhoIsTheDot fills dot and stands, as well as goesLeft and goesRight, before Goes reads them.
    /// It hands dotAfar and wayAfar to its last step, so these two need their things before it
    /// runs.
    /// </summary>
    private Thing dot = null!, stands = null!, dotAfar = null!, wayAfar = null!;
    private Thing[] goesLeft = null!, goesRight = null!;

    /// <summary>She walks, and the dot walks. She lays down what she carries, one thing after the other.</summary>
    private void WhoIsTheDot()
    {
        var asleep = radio.Area("dark screen", ScreenRoom.ScreenAt).Says(Line(40));
        (script.hideMonitor, script.showScreen) = (asleep.Object, screenIsLit.Object);
        var screen = ZoomShot(36, screenIsLit.Area("lit screen", ScreenRoom.ScreenAt), TheDot.Ground).Stays().Refuses(Line(73));       // the last lock wants to know what it shows
        // With inOrder the steps follow one another as written. Each clip brings her back to shift
        // 0, where the next one begins.
        var test = StepsIn(22, screen, inOrder: true);
        var tray = screen.Spot("tray", 80, 460, 300, 340);
        var way = screen.Part(TheDot.Way).Hidden();
        dot = screen.Part(TheDot.Dot);
        var tag = screen.Collectable(BirdTag, TheDot.Tag).Hidden();
        var pocket = screen.Group("out of her pockets");
        var (collar, phone) = (pocket.Part(TheDot.Collar).Hidden(), pocket.Part(TheDot.Phone).Hidden());
        script.Pockets = pocket;
        stands = screen.Part(TheDot.Stands);
        (goesLeft, goesRight) = ([.. TheDot.GoesLeft.Select(Hidden)], [.. TheDot.GoesRight.Select(Hidden)]);
        var hops = Hidden(TheDot.Hops);
        var hop = screen.Part(TheDot.ToHop).Hidden();
        var step = screen.Part(TheDot.ToStep);

        // A step, half a step, and back: it can't be tricked.
        test.Click(step).Plays(4.6f, clip =>
        {
            // A walk begins where the last one ended, 0, -230, -130, 0; otherwise she would jump.
            // The last goes to the right, although she is still left of the mat, because only the
            // direction counts.
            Goes(clip, 0.2f, 1.3f, 0, -230, isFollowed: true);
            Goes(clip, 2, 2.5f, -230, -130, isFollowed: true);
            Goes(clip, 3.4f, 4.1f, -130, 0, isFollowed: true);
        }).Hides(step).Shows(hop).Started.Says(Line(42));

        var pockets = test.Click(hop).Plays(3, clip =>
        {
            // A hop rises for 0.22 seconds and falls for 0.22, and then she stands again. The dot
            // does the same 0.1 later and 0.62 as high: 43.4 for 70, 74.4 for 120. It is back at +
            // 0.54, so hops must start at least that far apart; the closest here are 0.7. Shifts
            // with equal times only set the starting point.
            foreach (var (at, high) in new[] { (0.3f, 70f), (1.2f, 70), (1.9f, 120) })
                clip.Hide(stands, at).Show(hops, at).Shift(hops, 0, 0, at, at).Shift(hops, 0, high, at, at + 0.22f).Shift(hops, 0, 0, at + 0.22f, at + 0.44f, Ease.InQuad).Hide(hops, at + 0.45f).Show(stands, at + 0.45f)
                    .At(at + 0.45f, Sound(HouseSounds.Footstep2).Play)
                    .Shift(dot, 0, 0, at + 0.1f, at + 0.1f).Shift(dot, 0, high * TheDot.Followed, at + 0.1f, at + 0.32f).Shift(dot, 0, 0, at + 0.32f, at + 0.54f, Ease.InQuad).At(at + 0.54f, Sound(RadioSounds.Ping).Play);
        }).Hides(hop);
        pockets.Started.Says(Line(43));
        pockets.Completed.Calls(script.EmptyPockets);

        test.Drop(Collar, tray).Says(Line(44)).Refuses(Line(73)).Plays(4.3f, clip =>
        {
            clip.Appear(collar, 0, 0.2f).At(0.1f, Sound(Common.Keepsakes.SelasTone).Play);
            Goes(clip, 1, 2, 0, 230, isFollowed: true);
            Goes(clip, 3, 3.9f, 230, 0, isFollowed: true);
        }).Completed.Says(Line(45));

        var still = test.Drop(Phone, tray).Says(Line(68)).SaysFirst(Line(44)).Refuses(Line(73)).Plays(6, clip =>
        {
            // The dot goes left by itself and stays at -228, because both walks have isFollowed
            // false. The pings at 2.4 and 3.2 sound while she stands still at 230, far from it.
            clip.Appear(phone, 0, 0.2f).At(0.1f, Sound(InterfaceSounds.SmallClick).Play).Shift(dot, -228, 0, 0.3f, 0.8f, Ease.InOutSine).At(0.8f, Sound(RadioSounds.Ping).Play);
            Goes(clip, 1, 2, 0, 230, isFollowed: false);
            clip.At(2.4f, Sound(RadioSounds.Ping).Play).At(3.2f, Sound(RadioSounds.Ping).Play);
            Goes(clip, 3.4f, 4.4f, 230, 0, isFollowed: false);
            // The way starts to appear 0.1 before the dot starts to fade, so the screen isn't
            // empty between them.
            clip.At(4.8f, Sound(RadioSounds.Line).Play).Vanish(dot, 4.9f, 5.4f).Appear(way, 4.8f, 5.8f);
        }).Hides(dotAfar).Shows(tag, wayAfar);
        still.Completed.Says(Line(46));
        still.Completed.Calls(script.OnCutscene2Started);
        Gift(Collar);
        Gift(Phone);

        // Reads screen, so it can be called only after screen has its value. Select takes it as it
        // is.
        Thing Hidden(Painting painting) => screen.Part(painting).Hidden();
    }

    /// <summary>She walks from one place before the screen to another, in pixels to the right of the mat. The dot does the same, a breath later.</summary>
    private void Goes(AnimationClip clip, float from, float until, float start, float end, bool isFollowed)
    {
        // Equal ends would count as a walk to the right.
        var steps = end < start ? goesLeft : goesRight;
        clip.Hide(stands, from).Walk(steps, from, until).Shift(stands, end, 0, until, until).Show(stands, until);
        // Both frames move together though Walk shows them in turn, so whichever is seen is in the
        // right place. The first shift takes no time and clears what an earlier walk left behind.
        foreach (var step in steps)
            clip.Shift(step, start, 0, from, from).Shift(step, end, 0, from, until, Ease.Linear);
        // A walk from 0.2 to 1.3 gets four footfalls, at 0.3, 0.6, 0.9 and 1.2.
        for (var at = from + 0.1f; at < until; at += 0.3f)
            clip.At(at, Sound(HouseSounds.Footstep1).Play);
        // The dot sets off 0.15 later and covers 0.62 of her way, so 230 becomes 142.6. A clip has
        // to outlast its last followed walk by that 0.15: the first clip needs 4.1 + 0.15 = 4.25
        // of its 4.6 seconds.
        if (isFollowed)
            clip.Shift(dot, start * TheDot.Followed, 0, from + 0.15f, from + 0.15f).Shift(dot, end * TheDot.Followed, 0, from + 0.15f, until + 0.15f, Ease.Linear).At(until + 0.15f, Sound(RadioSounds.Ping).Play);
    }
}

/// <summary>She stands before it, a bun and a scarf against the light, and it knows exactly where.</summary>
internal sealed class TheDot() : SmallSet(new(new(104, 158, 146), new(74, 116, 114), new(196, 255, 226), new(8, 44, 66), 0.72f), centimetre: 3.1f, above: 4, far: 900)
{
    /// <summary>How far the dot goes when she goes so far.</summary>
    public const float Followed = 0.62f;

    /// <summary>
    /// The screen stands on Floor at depth Back. Glass is the height on it from which the dot and
    /// its way are placed, so they move with the screen.
    /// </summary>
    private const float Floor = 118, Glass = Floor - RadioClay.Middle, Back = -60;

    /// <summary>
    /// Has to come before the paintings, whose initialisers call it. Build reads Stool and
    /// WayOfTheDot, which are initialised further down, so it can't do its work while View is being
    /// made.
    /// </summary>
    private static readonly TheDot View = new();
    public static Painting Ground { get; } = View.Background("before-the-big-screen");
    public static Painting Dot { get; } = View.Part("the-dot");
    public static Painting Way { get; } = View.Part("way-of-the-dot");
    public static Painting Tag { get; } = View.Part("tag-behind-the-screen");
    public static Painting Collar { get; } = View.Part("collar-on-the-tray");
    public static Painting Phone { get; } = View.Part("telephone-on-the-tray");
    public static Painting Stands { get; } = View.Part("she-stands-before-it");
    public static Painting Hops { get; } = View.Part("she-hops-before-it");
    public static Painting[] GoesLeft { get; } = [View.Part("she-goes-left-0"), View.Part("she-goes-left-1")];
    public static Painting[] GoesRight { get; } = [View.Part("she-goes-right-0"), View.Part("she-goes-right-1")];
    public static Painting ToStep { get; } = View.Part("footprints-to-the-left");
    public static Painting ToHop { get; } = View.Part("footprints-to-hop-on");

    /// <summary>Her last four journeys, as a lock knows them, too.</summary>
    private static readonly string[] Journeys = ["sailboat", "snowflake-1", "oak-leaf", "gorilla"];

    protected override void Behind(Painter p) => p.Blend(Whole, new(38, 84, 76), new(26, 62, 62));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Tiles of 60 with 0.6 left for the joints. They are 6 high and centred 3 below Floor,
            // so their top is Floor itself.
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 10; i++)
                    c.Block(new((i + row) % 2 == 0 ? new(96, 70, 62) : new(52, 96, 88), Grain.Stone, 1, 0.5f) { IsMatt = true }, new(i * 60 - 270, Floor + 3, -80 + row * 60), new(59.4f, 6, 59.4f), 0.6f);
            c.Block(new(new(74, 124, 106), Grain.Plaster), new(0, -40, -86), new(640, 330, 10), 1);
            c.Ball(Makings.Brass, new(135, 0, -79), 2.4f);
        });
        set.Put(RadioClay.Screen(isLit: true), 0, Floor, Back);
        set.Put(Stool, -132, Floor, 40);
        set.Put(RadioClay.Desk, 178, Floor + 20, 190, 184);        // what everybody else sits at
        set.Put(RadioClay.DeskLamp, 156, Floor - 55, 186, 20);
        set.Put(Finds.Mug, 131, Floor - 55, 196, -30);
        set.Shape(c => c.Block(Makings.Hide.Lit(0.1f), new(0, Floor - 0.6f, 56), new(84, 1.6f, 44), 0.6f));
        // Lies 3 nearer than the way, so the dot stays on top while one fades into the other.
        set.Apart("the-dot", RadioClay.Dot, 0, Glass - 42, Back + 12, scale: 1.2f);
        set.Apart("way-of-the-dot", WayOfTheDot, 0, Glass - 44, Back + 9);
        // Has the x and the height of the brass ball on the wall, and hangs 3 before it.
        set.Apart("tag-behind-the-screen", RadioFinds.BirdTag, 135, 0, -76, -4, 0, 5, 1.7f);
        // The collar and the phone lie at the height of the tray's rim, 64 in the profile of
        // Stool. If the stool changes, both have to follow.
        set.Apart("collar-on-the-tray", Set.Lying(Level19.WorkshopFinds.DoorCollar, 20), -142, Floor - 64, 52, 0, 14, scale: 1.3f);
        set.Apart("telephone-on-the-tray", RadioFinds.Telephone, -120, Floor - 64, 46, 8, scale: 1.9f);

        var standing = Pose.Standing with { Nod = -8 };
        // The standing, hopping and walking figures share one place, so at equal shifts one can
        // replace another without a jump. At 180 she has her back to the viewer; at 112 to either
        // side she is partly turned away.
        set.Apart("she-stands-before-it", Puppets.Velmira.In(standing), 0, Floor - 1, 54, 180);
        set.Apart("she-hops-before-it", Puppets.Velmira.In(standing with { LeftFoot = (new(-10, -20, -9), 40), RightFoot = (new(10, -20, -11), 40), LeftHand = new(-42, -122, 4), RightHand = new(42, -124, 4), Wind = 10 }), 0, Floor - 1, 54, 180);
        for (var step = 0; step < 2; step++)
        {
            var pose = step == 0 ? Pose.Walking : Pose.Standing with { LeftHand = new(-20, -79, 8), RightHand = new(20, -79, -8) };
            set.Apart($"she-goes-left-{step}", Puppets.Velmira.In(pose), 0, Floor - 1, 54, -112);
            set.Apart($"she-goes-right-{step}", Puppets.Velmira.In(pose), 0, Floor - 1, 54, 112);
        }
        // The arrow is drawn pointing up: a roll of -90 turns it left for the walk, and 0 keeps it
        // up for the hop.
        set.Apart("footprints-to-the-left", new(c => Here(c, roll: -90)), -84, Floor - 1, 58);
        set.Apart("footprints-to-hop-on", new(c => Here(c, roll: 0)), 62, Floor - 1, 58);
    }

    /// <summary>It lights her from before, and the edges of her coat.</summary>
    protected override void Air(Scenery s) => s.Lamp(630, 200, -160, new(120, 255, 210), 1.6f, reach: 340, size: 120);

    /// <summary>Two footprints in light, and an arrow: what she tries next.</summary>
    private static void Here(Clay c, float roll)
    {
        // The long sole lies at z -6 and the short heel at 13, so the toes point away from the
        // viewer, to the screen.
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(RadioClay.Light, new(side * 8, 0, -6), new Vector3(5, 0.7f, 11));
            c.Ball(RadioClay.Light, new(side * 8, 0, 13), new Vector3(4, 0.7f, 5));
        }
        using (c.At(0, -25, 0, roll: roll))
            c.Cut(RadioClay.Light with { Glow = 0.5f }, "M0 -14L13 0L5 0L5 12L-5 12L-5 0L-13 0Z", 3, 1.2f);
    }

    /// <summary>A green line through four pictures, and the dot where it ends.</summary>
    public static Sculpture WayOfTheDot { get; } = new(c =>
    {
        c.Cut(new(new(22, 92, 84), Grain.None) { Glow = 0.2f }, RadioClay.Rounded(206, 50, 10), 1.6f, 0.5f);
        // Gives x -86, -43, 0, 43 and 86, with y going between -6 and 6. The line itself starts
        // further left, at the plate's edge, 206 / 2 = 103.
        Vector3[] stops = [.. Enumerable.Range(0, 5).Select(i => new Vector3(i * 43 - 86, i % 2 * 12 - 6, 2))];
        c.Bend(RadioClay.Faint, 1.1f, 1.1f, 0, [new(-103, 4, 2), .. stops]);
        // The signs take stops 0 to 3, and the dot takes 4. A fifth sign would share the dot's
        // place, and a sixth would run past the end of stops and throw.
        foreach (var (i, sign) in Journeys.Index())
        {
            c.Ball(new(new(16, 66, 66), Grain.None), stops[i] + new Vector3(0, 0, 0.6f), new Vector3(18, 18, 1.6f));
            c.Ring(RadioClay.Faint, stops[i] + new Vector3(0, 0, 1), 18, 0.9f);
            c.Sign(RadioClay.Light with { Glow = 0.4f }, sign, stops[i] + new Vector3(0, 0, 2), 25, 0.8f);
        }
        c.Ball(RadioClay.Light, stops[4], new Vector3(6, 6, 2.4f));
    });

    /// <summary>For whoever waits for a call. A tin tray lies on it.</summary>
    private static Sculpture Stool { get; } = new(c =>
    {
        // Multiplying y by 0 brings a leg's lower end to the floor, and 1.3 spreads the legs from
        // 15 to 19.5.
        foreach (var at in Makings.Circle(3, 15, -58))
            c.Rod(RadioClay.Bakelite, 2.2f, 2, 0, at, at * new Vector3(1.3f, 0, 1.3f));
        c.Turned(RadioClay.Bakelite.Lit(0.1f), "M0 -57L22 -57L22 -61L0 -61Z", 1);
        c.Turned(RadioClay.Steel.Lit(0.2f), "M0 -61L28 -61L31 -64L29 -64L27 -62L0 -62Z", 0.4f);
    });
}
