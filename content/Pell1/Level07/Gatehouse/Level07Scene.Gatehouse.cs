/*
 * Sets up play in the gatehouse: what can be clicked, what each thing answers, and which painted
 * parts are swapped. Gatehouse calls one method for each puzzle or corner. Quieting the window or
 * the clock tells the script which ear to fold; when the script's EarsAgree comes, the ear box
 * gives way to a listening card reader. The steel door's steps then uncover the way into the
 * control room.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level07;

// The gatehouse: a door with four ears. Each noise keeps one of them up.
public sealed partial class Level07Scene
{
    /// <summary>
    /// These numbers are what script.FoldEar is given, so their order matters to the script.
    /// </summary>
    private const int WindowEar = 0, TapEar = 1, ClockEar = 2, PorterEar = 3;
    private Thing intoControl = null!, cord = null!;
    private Solving earLock = null!;

    private void Gatehouse()
    {
        Dust(gatehouse, 420, 240, 960, 660);
        TapDecoration(gatehouse.Part(GatehouseRoom.KettleFar).Says("Pell_L7_Kettle"), ShakeEffect.Shakeposition,
            HouseSounds.Cloth);
        TapDecoration(gatehouse.Part(GatehouseRoom.SlippersFar).Says("Pell_L7_Slippers"), ShakeEffect.Shakeposition,
            HouseSounds.Cloth);
        gatehouse.Area("radiator", 1060, 620, 180, 230).Says("Pell_L7_Radiator");
        var box = AtEarBox();
        gatehouse.Area("shut card reader", 1646, 440, 100, 182).Refuses("Pell_L7_CardToShutReader", PorterCard).Refuses("Pell_L7_FlapIsShut")
            .Clicked.Calls(script.TellOfTheReader);
        // Starts hidden and is filled by AtReader before EarsAgree is wired to show it.
        var listens = gatehouse.Group("card reader that listens").Hidden();
        AtReader(listens);
        script.EarsAgree.Hides(box)
            .Shows(listens, gatehouse.Part(GatehouseRoom.EarBoxOpen).Hidden(),
                gatehouse.Part(GatehouseRoom.ReaderReady).Hidden());
        SteelDoor();
        BangingWindow();
        AtDrippingTap();
        CuckooClock();
        AtPorterWindow();
        AtSheepPicture();
    }

    private void SteelDoor()
    {
        // Covers the same rectangle as GatehouseRoom.Door and stays hidden until the opening steps
        // show it as their last act.
        intoControl = LeadsOn(gatehouse.Way("into the control room", control, 1392, 330, 226, 526), 0).Hidden();
        intoControl.Clicked.Calls(script.CutSceneInvoke);
        var (open, leaf) = (gatehouse.Part(GatehouseRoom.GatehouseDoorOpen).Hidden(),
            gatehouse.Part(GatehouseRoom.GatehouseDoorLeaf).Hidden());
        // A pivot near the left edge makes the narrowing leaf look like a door on its hinges.
        leaf.Object.Box!.MovePivot(new(0.06f, 0.5f));
        var door = gatehouse.Area("steel door", 1392, 236, 226, 620).Refuses("Pell_L7_FourEars", Wool, Nightcap)
            .Refuses("Pell_L7_CardToDoor", PorterCard).Refuses("Pell_L7_EarsNoHands");
        door.Clicked.Calls(script.BG1ElectricityDoor);
        // Open way and leaf appear together at 0, so the change from the painted door goes unseen.
        // The leaf narrows to 0.13 from 0.3 to 1.7, then vanishes by 1.8.
        StepsOn(5, gatehouse.Group("steel door opens")).Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(2, clip => clip
                .Appear(open, until: 0).Appear(leaf, until: 0).Scale(leaf, Vector2.One, until: 0.3f)
                .Scale(leaf, new Vector2(0.13f, 1), 0.3f, 1.7f, Ease.InOutSine).Vanish(leaf, 1.7f, 1.8f))
            .Hides(door).Shows(intoControl);
    }

    private void BangingWindow()
    {
        gatehouse.Area("river", 214, 196, 174, 258).Says("Pell_L7_River");
        var leaf = gatehouse.Part(GatehouseRoom.WindowLeaf).Object;
        // The same painting a second time, at rest. It replaces the moving leaf, which may be
        // caught half open when the player clicks.
        var shut = gatehouse.Part(GatehouseRoom.WindowLeaf).Hidden();
        leaf.Box!.MovePivot(new(0, 0.5f));
        // The leaf swings in to 0.36 of its width, slams at 2 together with the sound, springs
        // back to 0.86 and closes at 2.6. It ends at full width, as it began, so the next round
        // starts without a jump.
        Always(new(gatehouse, leaf), 3).Scale(leaf, Vector2.One, until: 0)
            .Scale(leaf, new Vector2(0.36f, 1), 0.3f, 1.7f, Ease.InOutSine).Scale(leaf, Vector2.One, 1.8f, 2, Ease.InQuad)
            .At(2, Sound(ClinicSounds.Slam).Play).Scale(leaf, new Vector2(0.86f, 1), 2, 2.3f)
            .Scale(leaf, Vector2.One, 2.3f, 2.6f, Ease.InQuad);
        var banging = gatehouse.Area("banging window", 196, 180, 210, 290);
        StepsOn(4, gatehouse.Group("window")).Click(banging).Sounds(HouseSounds.LockNotch).Hides(banging, new(gatehouse, leaf))
            .Shows(shut).Started.Calls(script.FoldEar, WindowEar);
    }

    private void CuckooClock()
    {
        gatehouse.Collectable(Nightcap, GatehouseRoom.NightcapOnTheStand);
        var cap = gatehouse.Part(GatehouseRoom.NightcapOnTheClock).Hidden();
        gatehouse.Area("clock in its cap", 556, 200, 140, 230).Says("Pell_L7_QuietClock");
        // Shares its rectangle with the area above. Once the cap is on, this one is hidden and the
        // quiet clock answers instead. The ticking hangs below this object, so it belongs to the
        // uncovered clock.
        var clock = gatehouse.Area("cuckoo clock", 556, 200, 140, 230);
        var ticks = clock.Object.AddChild("ticks").Add<AudioSource>();
        (ticks.Clip, ticks.Loops, ticks.PlaysWhenEnabled, ticks.FadeSeconds) = (Use(AirSounds.Clock), true, true, 0.3f);
        StepsOn(2, clock).Drop(Nightcap).Says(Line(5)).Refuses("Pell_L7_NotForTheClock").Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Appear(cap))
            .Hides(clock).Started.Calls(script.FoldEar, ClockEar);
    }
}
