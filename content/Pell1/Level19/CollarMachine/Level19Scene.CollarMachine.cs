using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

// The machine makes a collar of a number, if a bell goes with it.
public sealed partial class Level19Scene
{
    private void CollarMachine()
    {
        ZoomShot(50, workshop.Area("strap drawer", CollarWorkshop.Drawer), StrapDrawer.Ground).Collectable(Strap, StrapDrawer.Strap);
        var machine = ZoomShot(52, workshop.Area("collar machine", CollarWorkshop.Machine), CollarMachineView.Ground);
        var feed = StepsIn(37, machine);
        Thing[] eyes = [.. CollarMachineView.Eyes.Select((look, i) => i == 0 ? machine.Part(look) : machine.Part(look).Hidden())];
        eyes[0].Refuses("Pell_L19_CollarFirst", Strap, Buckle, Tag49, Bell, Lens, Screwdriver);
        eyes[1].Refuses(Line(82), Strap, Buckle).Refuses(Line(67), Tag49, Bell, Lens, Screwdriver);
        var (wheel, tongue, hot) = (machine.Part(CollarMachineView.Wheel), machine.Part(CollarMachineView.Tongue).Hidden(), machine.Part(CollarMachineView.Hot).Hidden());
        TurnsAbout(wheel, CollarMachineView.Wheel, CollarMachineView.AxleAt);
        var bite = machine.Part(CollarMachineView.CollarBitten).Hidden();

        var (awake, hat) = (workshop.Part(CollarWorkshop.Awake).Hidden(), workshop.Part(CollarWorkshop.Hat).Hidden());

        // Fed with both, it shows the capsule of the collar under a glass.
        var collarIn = feed.Drop(GuestCollar, CollarMachineView.CollarBitten).Says(Line(62)).Sounds(WorkshopSounds.Munch).Plays(1.6f, clip => clip
            .Show(bite).Shift(bite, -40, -130, 0, 0).Shift(bite, 0, 0, 0, 0.3f).Shift(bite, 0, 26, 0.3f, 0.5f).Shift(bite, 0, 4, 0.5f, 0.64f).Shift(bite, 0, 40, 0.64f, 0.84f).Vanish(bite, 0.8f, 1.1f).Show(eyes[1], 1.1f).Hide(eyes[0], 1.12f)).Shows(awake);
        var solderIn = feed.Drop(SolderMachine, CollarMachineView.Hot).Says(Line(63)).Refuses("Pell_L19_ToSolder", Burner).Sounds(WorkshopSounds.Hot).Plays(0.9f, clip => clip.Show(hot).Shift(hot, 0, 90, 0, 0).Shift(hot, 0, 0, 0, 0.5f)).Shows(hat);
        var clamp = Once(machine, collarIn, solderIn);
        var solder = StepsIn(44, clamp);
        clamp.Part(CollarMachineView.Glass);
        var lid = clamp.Part(CollarMachineView.CapsuleShut);
        var inside = Once(clamp, solder.Drop(Screwdriver, CollarMachineView.CapsuleShut).Says(Line(64)).SaysFirst(Line(67)).Sounds(InterfaceSounds.BrassLatch).Plays(1, clip => clip.Turn(lid, 50, 0, 0.5f).Shift(lid, 90, -220, 0.5f, 1).Vanish(lid, 0.7f, 1)));
        var lever = Once(inside,
            In(Tag49, CollarMachineView.Tag, 76).Refuses(Line(60), BlankTag),
            In(Bell, CollarMachineView.Bell, 77),
            In(Lens, CollarMachineView.Lens, 78)).Part(CollarMachineView.LeverUp);
        var (down, arc) = (machine.Part(CollarMachineView.LeverDown).Hidden(), clamp.Part(CollarMachineView.Arc).Hidden());
        var needle = Once(machine, solder.Click(lever).Sounds(HouseSounds.LockNotch).Plays(2, clip => clip.Hide(lever, 0.1f).Show(down, 0.1f).At(0.3f, Sound(HouseSounds.Sparks).Play)
            .Show(arc, 0.4f).Hide(arc, 0.6f).Show(arc, 0.75f).Hide(arc, 1).Show(arc, 1.15f).Hide(arc, 1.5f).Hide(down, 1.9f)).Hides(lever, clamp));

        // Then it sews, and is proud.
        var work = needle.Part(CollarMachineView.OnTheTable);
        var (collar, slip) = (machine.Collectable(DoorCollar, CollarMachineView.Collar).Hidden(), machine.Collectable(Slip, CollarMachineView.Slip).Hidden());
        collar.Below(slip);
        slip.Taken.Says(Line(81));
        collar.Taken.Calls(script.OnFinalCollarCollectTaskCompleted);
        var sew = StepsIn(38, needle);
        var (strap, buckle) = (needle.Part(CollarMachineView.Strap).Hidden(), needle.Part(CollarMachineView.Buckle).Hidden());
        var treadle = Once(needle,
            sew.Drop(Strap, needle.Over(CollarMachineView.Strap)).Says(Line(79)).SaysFirst(Line(82)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(strap).Shift(strap, 260, 0, 0, 0).Shift(strap, 0, 0, 0, 0.5f)),
            sew.Drop(Buckle, needle.Over(CollarMachineView.Buckle)).Says(Line(80)).SaysFirst(Line(82)).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Show(buckle).Shift(buckle, 0, 110, 0, 0).Shift(buckle, 0, 0, 0, 0.4f))).Part(CollarMachineView.Treadle);
        sew.Click(treadle).Sounds(WorkshopSounds.Sews).Plays(5, clip =>
        {
            clip.Spin(wheel, 1440, 0, 3).Hide(eyes[1], 0.02f).Show(eyes[2], 0);
            for (var at = 0f; at < 2.9f; at += 0.3f)
                clip.Shift(treadle, 0, -12, at, at + 0.15f).Shift(treadle, 0, 0, at + 0.15f, at + 0.3f);
            foreach (var piece in new[] { work, strap, buckle })
                clip.Shift(piece, -200, 0, 0.2f, 3, Ease.Linear).Vanish(piece, 2.4f, 3);
            clip.Show(eyes[3], 3.3f).Hide(eyes[2], 3.32f).Appear(tongue, 3.3f, 3.6f).Appear(collar, 3.6f, 4.1f).At(3.7f, Sound(Common.Keepsakes.SelasTone).Play).Appear(slip, 4.3f, 4.6f);
        }).Hides(treadle).Shows(collar, slip);
        Portrait(collarIn, solderIn);

        Step In(int item, Painting place, int line)
        {
            var piece = inside.Part(place).Hidden();
            return solder.Drop(item, inside.Over(place)).Says(Line(line)).SaysFirst(Line(67)).Sounds(InterfaceSounds.SmallClick).Plays(0.5f, clip => clip.Show(piece).Shift(piece, 0, 80, 0, 0).Shift(piece, 0, 0, 0, 0.4f));
        }
    }
}
