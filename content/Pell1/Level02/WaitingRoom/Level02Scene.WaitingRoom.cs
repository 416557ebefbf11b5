/*
 * Builds the hidden corner of the garage and the tyre rack in front of it. WaitingRoom makes the
 * corner's group, lets the At methods fill it, and ends with TyreRack, whose one step rolls the
 * rack away, shows the corner and swaps the rack for its painting aside. The fields carry results
 * between the parts of the scene: AtReception sets them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level02;

// The corner behind the tyres: patients who have waited for years, and a reception that calls numbers.
public sealed partial class Level02Scene
{
    private Thing toSurgery = null!;
    private Solving phoneCode = null!, number = null!;

    private void WaitingRoom()
    {
        var corner = garage.Group("waiting room").Hidden();
        TapDecoration(corner.Area("neon ring", 1332, 136, 118, 118).Says("Pell_L2_NeonRing"), ShakeEffect.ShakeScale, HouseSounds.Sparks);
        AtReception(corner);
        AtSkeleton(corner);
        AtPracticePatient(corner);
        corner.Collectable(EyeChart, GarageRoom.EyeChart);
        // AtReception has to run earlier, since it sets phoneCode; before that the field is null
        // and this line would throw.
        phoneCode.Clue(InnerPanel(9, EyeChart, EyeChartPanel.Ground).Opened).KnownAs("MoblieSceretDoorsolving");
        AtToyAmbulance(corner);

        TyreRack(corner);
    }

    /// <summary>It rolls along the wall, and what waited behind it comes to light.</summary>
    private void TyreRack(Place corner)
    {
        var aside = garage.Part(GarageRoom.TyreRackAside).Hidden();
        var track = garage.Group("tyre rack");
        track.Object.Add<ClipArea>();       // it rolls out of the picture, not over its edge
        var rack = track.Part(GarageRoom.TyreRack).Says(Line(23)).Refuses("Pell_L2_NoFlatTyre", Pump);
        var (firstAid, basket) = (track.Area("first-aid box", 1455, 100, 142, 146).Says(Line(102)), track.Area("basket for a dog", 1376, 490, 230, 112).Says(Line(103)));
        var (tin, bucket) = (track.Area("tin with a fish", 1218, 316, 56, 92).Says("Pell_L2_FishTin"), track.Area("bucket among the tyres", 1276, 336, 90, 72).Says("Pell_L2_Bucket"));
        // A hidden overlay that takes the click. Until wayIsKnown shows it, a tap finds the rack,
        // which answers with its line.
        var push = garage.Over(GarageRoom.TyreRack).Hidden();
        wayIsKnown.Shows(push);
        // Just the difference in x counts, so the rack rolls level.
        var way = new Vector2(GarageRoom.TyreRackAside.Place.X - GarageRoom.TyreRack.Place.X, 0);
        // The corner shows at the start of the clip, to be there as the rack uncovers it. The rack
        // stops at 2.6, with the clang, and the painting aside fades in from 2.6 to 3 before the
        // moved pieces are hidden.
        StepsOn(24, track).Click(push).Sounds(HouseSounds.MetalClang)
            .Plays(3, clip => clip.Show(corner)
                .Move(rack, rack.Object.Box!.Offset + way, 0.2f, 2.6f, Ease.InOutSine)
                .At(0.3f, Sound(HouseSounds.GearTurns).Play).At(1.1f, Sound(HouseSounds.GearTurns).Play)
                .At(1.9f, Sound(HouseSounds.GearTurns).Play).At(2.6f, Sound(HouseSounds.MetalClang).Play)
                .Appear(aside, 2.6f, 3))       // it is darker there
            .Hides(push, rack, firstAid, basket, tin, bucket).Shows(aside).Completed.Says(Line(69));
    }
}
