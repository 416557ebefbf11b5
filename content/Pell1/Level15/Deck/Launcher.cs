/*
 * Plays the rocket's launch in a close view of the launcher, and paints that view. AtLauncher
 * first lays out the hidden pieces, then chains three steps: the lid flies off, the rocket is
 * dropped into the barrel, the cord is pulled. Each step shows what the next one needs, so their
 * order matters. LauncherView supplies the paintings, and the script gets the two green lamps and
 * the call when the cord is pulled.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Two locks, two lamps, and one polite rocket.</summary>
    private void AtLauncher()
    {
        var lidFar = deck.Part(DeckRoom.LidFar);
        var launcher = ZoomShot(5, deck.Area(DeckRoom.LauncherPlace), LauncherView.Ground);
        var launch = StepsIn(4, launcher);
        // Left comes before right: the next line hands the lamps to the script by their index, and
        // the deck shows the same two from afar.
        Thing[] green = [launcher.Part(LauncherView.LeftLampIsGreen).Hidden(), launcher.Part(LauncherView.RightLampIsGreen).Hidden()];
        (script.whereToLamp, script.gullsLamp) = (green[0], green[1]);
        deck.FromAfar(799, 322, width: 571, green);
        // The place to drop the rocket on. It stays hidden until the lid is gone, so nothing can
        // be dropped through a closed lid.
        var barrel = launcher.Over(LauncherView.RocketInside).Hidden();
        var rocket = launcher.Part(LauncherView.RocketInside).Hidden();
        var flies = launcher.Part(LauncherView.RocketFlies).Hidden();
        var lid = launcher.Part(LauncherView.Lid);
        var cord = launcher.Part(LauncherView.PullCord).Hidden();
        launcher.Greets(Line(12), of: lid);
        // In a clip y counts upwards, unlike in the sculptures, so the lid flies up and to the
        // right. The far lid is hidden too, or the deck would still show it closed.
        launch.Automatic().Sounds(InterfaceSounds.BrassLatch).Plays(1.4f, clip => clip.Turn(lid, -14, 0.2f, 0.6f).Shift(lid, 180, 190, 0.6f, 1.3f, Ease.InQuad).Vanish(lid, 1.1f, 1.4f))
            .Hides(lid, lidFar).Shows(barrel).Completed.Says(Line(11));
        // The rocket comes in from the upper right, in front of everything. At 0.8 it changes
        // places with the one inside, which the launcher may partly hide.
        launch.Drop(Rocket, barrel).Says(Line(11)).SaysFirst(Line(12)).Sounds(HouseSounds.Cloth)
            .Plays(1.1f, clip => clip.Show(flies).Shift(flies, 190, 128, 0, 0).Shift(flies, 12, 8, 0.1f, 0.8f, Ease.InQuad).Hide(flies, 0.8f).Show(rocket, 0.8f)).Shows(rocket, cord);
        // The script is called as the pull starts, before the clip of 0.8 has run.
        launch.Click(cord).Plays(0.8f, clip => clip.Shift(cord, 0, -46, 0, 0.3f).Shift(cord, 0, 0, 0.3f, 0.5f)).Hides(cord, launcher).ThenCloses().Started.Calls(script.OnMissileLaunched);
    }
}

/// <summary>It looks like a lighthouse with a trumpet, and is only loud for people in need.</summary>
internal sealed class LauncherView() : DeckView(700, 520, centimetre: 6.8f, above: 4, far: 420)
{
    /// <summary>
    /// Shared by the launcher and the parts made apart from it, so that the overlays fit when it is
    /// moved.
    /// </summary>
    private const float Foot = 112, Left = -16;

    private static readonly LauncherView View = new();
    public static Painting Ground { get; } = View.Background("launcher-view");
    public static Painting Lid { get; } = View.Part("launcher-lid");
    public static Painting RocketInside { get; } = View.Part("rocket-in-the-launcher");
    public static Painting RocketFlies { get; } = View.Part("rocket-before-the-launcher");
    public static Painting PullCord { get; } = View.Part("launcher-cord");
    public static Painting LeftLampIsGreen { get; } = View.Part("left-lamp-green");
    public static Painting RightLampIsGreen { get; } = View.Part("right-lamp-green");

    /// <summary>
    /// Build sets up a launcher of its own, so the ship behind it is the one without.
    /// </summary>
    protected override Painting Ship => DeckRoom.WithoutLauncher;

    protected override void Build(Set set)
    {
        var green = Makings.Glaze(new(120, 240, 150)) with { Glow = 0.7f };
        set.Put(Launcher, Left, Foot, 0);
        set.Shape(c =>
        {
            using (c.At(Left, Foot, 0))
                foreach (var side in new[] { -1, 1 })
                    LockLamp(c, side, LampIsRed);
        });
        // The same lamps as the red ones, but 0.6 nearer, so that green covers red.
        foreach (var (name, side) in new[] { ("left-lamp-green", -1), ("right-lamp-green", 1) })
            set.Apart(name, new(c => LockLamp(c, side, green)), Left, Foot, 0.6f);
        foreach (var (name, near) in new[] { ("rocket-in-the-launcher", 0f), ("rocket-before-the-launcher", 44) })        // on its way nothing hides it
            set.Apart(name, new(c =>
            {
                // The outer frame leans, so the inner step of -20 goes along the barrel and not
                // straight up.
                using (c.At(0, -84, near, roll: LauncherLean))
                using (c.At(0, -20, 0, scale: 1.7f))
                    c.Put(HoldThings.Rocket);
            }), Left, Foot, 0);
        set.Apart("launcher-lid", LauncherLid, Left, Foot, 0);
        set.Apart("launcher-cord", new(c =>
        {
            c.Bend(Cream, 1.2f, 1.2f, 0, new(13, -84, 21), new(24, -80, 24), new(29, -76, 25), new(29, -70, 25));
            // The ring's top is at -63 - 6.4 = -69.4, where the cord ends at -70.
            c.Ring(Ochre, new(29, -63, 25), 6.4f, 2.2f);
        }), Left, Foot, 0);
    }
}
