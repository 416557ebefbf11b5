/*
 * Lets the player dig before the three stones, and paints what is seen there from near.
 * AtThreeStones wires the shot: dropping the shovel on the sand uncovers the hole and the crowbar,
 * here and in the shore room alike. StonesView supplies the pictures: Build models the ground, and
 * sets hole and crowbar apart under names, so they can be hidden and shown over it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_21;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtThreeStones()
    {
        var dug = shore.Part(ShoreRoom.Dug).Hidden();
        var inTheSand = shore.Part(ShoreRoom.Crowbar).Hidden();
        var stones = ZoomShot(34, shore.Area(ShoreRoom.Stones), StonesView.Ground).Refuses("Pell_L21_BladeAlone", Blade);
        var unmarked = stones.Group("before the map has told").Object;
        var untouched = stones.Group("smooth sand");
        stones.Greets(Line(47), of: new(stones, unmarked)).Greets(LevelManager_21.HereSaysTheMap, of: untouched);
        script.Unmarked = unmarked;
        var hole = stones.Part(StonesView.Hole).Hidden();
        var sand = stones.Spot("sand before the stones", 40, 300, 1180, 520);
        var crowbar = stones.Collectable(Crowbar, StonesView.Crowbar).Hidden();
        // The crowbar is there twice, near and in the room. Taking the near one hides the other,
        // while the dug hole stays in the room.
        crowbar.Hides(inTheSand).Taken.Says(Line(68));
        StepsIn(24, stones).Drop(Shovel, sand).Later().Says(Line(47)).SaysFirst(Line(47)).Refuses("Pell_L21_BackKnowsMore", Map).Sounds(HouseSounds.Cloth)
            .Plays(1.2f, clip => clip.Appear(hole, 0.2f, 1).Appear(crowbar, 0.4f, 1)).Hides(untouched).Shows(inTheSand, dug);
    }
}

/// <summary>Smooth sand, three stones, and a gull that has walked round them and thought.</summary>
internal sealed class StonesView() : ShoreView(1190, 870, centimetre: 9, above: 40, far: 210)
{
    private const float Low = 14;

    /// <summary>
    /// Must stay above the pictures: static initialisers run from the top down, and each of the
    /// three calls into View.
    /// </summary>
    private static readonly StonesView View = new();
    public static Painting Ground { get; } = View.Background("three-stones-near");
    public static Painting Hole { get; } = View.Part("hole-before-the-stones");
    public static Painting Crowbar { get; } = View.Part("crowbar-in-the-hole");

    protected override void Build(Set set)
    {
        Beach(set, Low, 260, 170);
        set.Put(ShoreClay.ThreeStones, 0, Low, -22, 3, scale: 1.1f);
        set.Shape(c =>
        {
            for (var i = 0; i < 13; i++)        // three toes each
            {
                // Each print goes 0.4 radians further round an ellipse, from -2.6 to 2.2, about
                // three quarters of the way. That is 23 degrees a step, so the turn of -23 keeps
                // the feet in line with the walk.
                var (sin, cos) = MathF.SinCos(i * 0.4f - 2.6f);
                using var print = c.At(sin * 56, Low - 2.4f, 4 + cos * 25, i * -23 + 60);
                foreach (var toe in new[] { -0.6f, 0, 0.6f })
                    c.Rod(ShoreClay.Wet.Lit(-0.1f), 0.8f, 0.5f, 0, default, new(toe * 6, 0, 6 - MathF.Abs(toe) * 2));
            }
        });
        set.Put(Common.Machines.Gull, 62, Low, 4, 150, scale: 1.1f);
        set.Apart("hole-before-the-stones", new(c =>
        {
            c.Ball(ShoreClay.Wet.Lit(-0.3f), new(0, -1.6f, 0), new System.Numerics.Vector3(30, 1.8f, 13));
            for (var i = 0; i < 9; i++)
                c.Ball(ShoreClay.Wet.Lit(i % 3 * 0.05f), new(38 + i % 3 * 6, -2 - i % 2 * 3, -8 + i * 2), new System.Numerics.Vector3(9, 6, 6), i == 0 ? 0 : 2);
        }), -4, Low, 14);
        set.Apart("crowbar-in-the-hole", Set.Lying(ShoreFinds.Crowbar, 82), -6, Low - 3, 14, scale: 0.86f);
    }
}
