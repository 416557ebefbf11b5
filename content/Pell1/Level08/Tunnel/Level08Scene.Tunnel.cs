using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level08;

// The tunnel: a shed full of spares, a gate with a rope, a garden motor that wants to pull, and a tea lift.
public sealed partial class Level08Scene
{
    private Thing tiles = null!, search = null!, ropeFar = null!, ropeNear = null!, liftLever = null!, loadedTray = null!;
    private Solving winchLock = null!;
    private Puzzle suitcase = null!;

    /// <summary>Covers the motor's keyhole until a rope leads to the bed.</summary>
    private Place nothingToPull = null!;

    private void Tunnel()
    {
        Air(tunnel, GardenSounds.Morning, 0.6f);
        tunnel.Area("iron sheet", 1690, 570, 120, 232).Says("Pell_L8_IronSheet");
        foreach (var (x, y, width) in new[] { (844, 896, 330), (310, 974, 230), (1280, 980, 276) })
            tunnel.Area($"puddle at {x}", x, y, width, 60).Sounds(HouseSounds.WaterDrop)
                .Says("Pell_L8_WetPuddle", "Pell_L8_SameSky");
        tunnel.Area("peach stones", 860, 824, 160, 66).Says(Line(4));
        TapDecoration(tunnel.Part(TunnelRoom.LanternFar).Says("Pell_L8_Lantern", "Pell_L8_Lantern_2")
            .Refuses("Pell_L8_LanternBurns", Matches), ShakeEffect.ShakeRotation, HouseSounds.GlassClink);
        TapDecoration(tunnel.Part(TunnelRoom.BucketFar).Says("Pell_L8_Bucket"), ShakeEffect.ShakeRotation, HouseSounds.WaterDrop);
        AtBirdHouse();
        AtGardenApron();
        AtSuitcase();
        Shed();
        GreaseGunPanel();
        AtTunnelWall();
        RopePanel();
        TeapotPanel();
        Motor();
        CutVine();
        TeaLift();
    }
}
