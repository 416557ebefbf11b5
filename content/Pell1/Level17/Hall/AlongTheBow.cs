/*
 * Lets the player lay a burning arrow on the drawn bow and shoot it into a high bowl. At first
 * only the slack string answers; hanging a weight in the other close-up, set up through AtHisArm,
 * exchanges slack for drawn pieces and opens the spot for the arrow. Clicking the laid arrow plays
 * its flight, changes the hall and closes the view. The view class models bow, paw and distant
 * bowl, with both strings and the arrow as separate pieces.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>He has aimed for years. Somebody has to let go.</summary>
    private void AtBow(Place light)
    {
        var bow = ZoomShot(14, light.Area("bow", 970, 270, 250, 260), AlongTheBow.Ground);
        var shoot = StepsIn(14, bow);
        // The bow starts slack. The drawn string waits for the weight, the arrow for its own step.
        var (slackString, drawnString, arrow) = (bow.Part(AlongTheBow.Slack), bow.Part(AlongTheBow.Drawn).Hidden(), bow.Part(AlongTheBow.Arrow).Hidden());
        // The group is empty here; AtHisArm puts the drawn string into it. Hiding the group after
        // the shot therefore removes that string, and the released one takes over.
        var (held, released) = (hall.Group("string that he holds"), hall.Part(HallRoom.SlackString).Hidden());
        // As long as this spot is hidden the arrow has nowhere to go, which makes the weight come
        // first.
        var drawn = bow.Spot("drawn bow", 200, 100, 860, 660).Hidden();
        shoot.Drop(BurningArrow, drawn).Says(Line(22)).SaysFirst(Line(15)).Sounds(InterfaceSounds.WoodKnock).Plays(0.5f, clip => clip.Appear(arrow, 0, 0.4f)).Hides(drawn);
        // The arrow dips by 16, then flies to (110, 250) while shrinking to a tenth, and fades
        // over the last 0.2 of the flight.
        shoot.Click(arrow).Sounds(RuinSounds.BowSings).Plays(1.1f, clip => clip.Shift(arrow, 0, -16, 0, 0.2f).Shift(arrow, 110, 250, 0.2f, 0.8f).Scale(arrow, 0.1f, 0.2f, 0.8f).Vanish(arrow, 0.6f, 0.8f))
            .Hides(bow, aiming, highBowl, held).Shows(content, released).ThenCloses().Started.Calls(script.ArrowFlies);
        var slack = bow.Area("slack bow", 200, 100, 860, 660).Says(Line(15)).Refuses(Line(15));
        // Comes last because it needs the finished pairs: the first list is hidden when the weight
        // hangs, the second shown.
        AtHisArm(light, held, [slack, slackString], [drawn, drawnString]);
    }
}

/// <summary>Past two paws, to a small bowl under the vault.</summary>
internal sealed class AlongTheBow() : HallView(1350, 330, centimetre: 8.4f, above: 4, far: 230)
{
    private static readonly AlongTheBow View = new();
    public static Painting Ground { get; } = View.Background("along-the-bow");
    public static Painting Slack { get; } = View.Part("slack-string-near");
    public static Painting Drawn { get; } = View.Part("drawn-string-near");
    public static Painting Arrow { get; } = View.Part("arrow-on-the-string");

    protected override void Build(Set set)
    {
        set.Put(HallClay.Bowl, 34, -36, -190, scale: 0.9f);
        set.Shape(c =>
        {
            // The chains start at y -48, the rim of the bowl: -36 - 13 * 0.9 is about -48. They
            // spread from 16 to 26 on either side.
            foreach (var side in new[] { -1, 1 })
                c.Chain(HallClay.Bronze, 2.4f, new(34 + side * 16, -48, -190), new(34 + side * 26, -150, -190));
        });
        // The ends at (-62, 26, -6) and (62, 26, -6) are repeated in both strings; move them
        // together or the strings come loose.
        set.Shape(c => c.Bend(Makings.Walnut.Lit(0.1f), 3, 3, 0, new(-62, 26, -6), new(-40, 8, -26), new(0, 1, -32), new(40, 8, -26), new(62, 26, -6)));
        set.Shape(c =>
        {
            c.Bend(HallClay.Fur, 13, 10, 0, new(-70, 70, 10), new(-34, 36, -22), new(-12, 10, -32));
            // Dividing by 17f takes 18 strokes from one end of the arm to the other, both
            // included. The remainders scatter their directions.
            for (var i = 0; i < 18; i++)          // fur, as a mason sees it
            {
                var at = c.Skin(Vector3.Lerp(new(-58, 58, 0), new(-18, 18, -29), i / 17f), new(i * 11 % 10 * 0.14f - 0.6f, i * 7 % 10 * 0.1f - 0.5f, 1));
                c.Bend(HallClay.Fur.Lit(-0.24f), 0.9f, 0.3f, 0, at, at + new Vector3(-2.4f, 3, 0.3f), at + new Vector3(-5, 5.4f, -0.6f));
            }
            c.Ball(HallClay.Fur.Lit(-0.06f), new(-3, 7, -30), new Vector3(14, 10, 9));
            for (var i = 0; i < 3; i++)
                c.Ball(HallClay.Fur.Lit(-0.06f), new(-9 + i * 7, 4, -25), new Vector3(4.6f, 5, 5), join: 1.6f);
            // Claws use the same step of 7 as the toes above, so each grows out of its own toe.
            for (var i = 0; i < 3; i++)
                c.Bend(Makings.White, 2.4f, 1, 0, new(-9 + i * 7, 3, -21), new(-7 + i * 7, -4, -21), new(-6 + i * 7, -6, -29));
        });
        set.Apart("slack-string-near", new(c => c.Bend(Gut, 0.8f, 0.8f, 0, new(-62, 26, -6), new(-30, 40, 4), new(4, 36, 8), new(34, 42, 4), new(62, 26, -6))), 0, 0, 0);
        set.Apart("drawn-string-near", new(c => c.Rod(Gut, 0.8f, 0.8f, 0, new(-62, 26, -6), new(0, 32, 44), new(62, 26, -6))), 0, 0, 0);
        // Set close to the bend of the drawn string, which is at (0, 32, 44).
        set.Apart("arrow-on-the-string", CampFinds.BurningArrow, 0, 31, 42, 0, -62);
    }

    private static Material Gut => Makings.Cloth(new(238, 222, 184));
}
