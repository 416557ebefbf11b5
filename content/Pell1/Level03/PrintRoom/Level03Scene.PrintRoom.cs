using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The print room: a page that was almost gone, a box, and a table with one leg too short.
public sealed partial class Level03Scene
{
    private Solving strips = null!;

    private void PrintRoom()
    {
        LeadsOn(printRoom.Way("back to the computers", computers, 1590, 275, 160, 590), 0);
        printRoom.Area("drawers", 470, 455, 950, 315).Says("Pell_L3_Drawers");
        printRoom.Area("posters", 410, 190, 1045, 265).Says("Pell_L3_Posters").AlsoTouchedAt(SKRectI.Create(475, 455, 340, 65));
        printRoom.Area("press", 830, 330, 300, 310).Says("Pell_L3_Press");
        Shredder();
        LayStrips();

        var openBox = printRoom.Part(Level03Paintings.OpenBox).Hidden();
        var box = ZoomShot(21, printRoom.Area("taped box", 1220, 690, 290, 200), Level03Paintings.TapedBox);
        var slit = Sequence(15, box);
        var cable = box.Collectable(Cable, Level03Paintings.TapedBoxCable).Hidden();
        var disk = box.Collectable(HardDisk, Level03Paintings.TapedBoxDisk).Hidden();
        cable.Below(disk);
        box.Area("books", 235, 490, 190, 210).Says("Pell_L3_Books");
        var lid = box.Part(Level03Paintings.TapedBoxLid);
        slit.Drop(Screwdriver, SKRectI.Create(330, 90, 600, 680)).Says(Line(32)).Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Show(cable.Holder.Object).Show(disk.Holder.Object).Vanish(lid, 0.2f)).Hides(lid).Shows(disk, cable, openBox);

        var (diskInRoom, pageInRoom) = (printRoom.Part(Level03Paintings.DiskUnderLeg), printRoom.Part(Level03Paintings.PageUnderLeg).Hidden());
        var leg = ZoomShot(22, printRoom.Area("short leg", 680, 690, 180, 200), Level03Paintings.ShortLeg);
        var wedge = Sequence(16, leg);
        var slip = wedge.Drop(LastPage, SKRectI.Create(400, 480, 460, 300));
        var held = leg.Part(Level03Paintings.ShortLegDisk);
        var freed = leg.Collectable(HardDisk, Level03Paintings.ShortLegDisk).Hidden().Hides(diskInRoom).Shows(pageInRoom);
        var page = leg.Part(Level03Paintings.ShortLegPage).Hidden();
        leg.Part(Level03Paintings.ShortLegLeg);
        slip.Says(Line(33)).Refuses(Line(35)).Sounds(HouseSounds.Paper)
            .Plays(0.6f, clip => clip.Appear(page)).Hides(held).Shows(page, freed)
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L3_Wedge");
    }

    private void Shredder()
    {
        var emptyInRoom = printRoom.Part(Level03Paintings.EmptyBin).Hidden();
        var hangingInRoom = printRoom.Part(Level03Paintings.HangingPage);
        var shredder = ZoomShot(15, printRoom.Area("shredder", 270, 570, 195, 285), Level03Paintings.Shredder);
        var spit = Sequence(14, shredder);
        var heap = shredder.Collectable(Strips, Level03Paintings.ShredderStrips).Hidden().Shows(emptyInRoom);
        shredder.Opened.Calls(script.LookIntoBin);
        var bin = shredder.Part(Level03Paintings.ShredderBin);
        var (hanging, clean) = (shredder.Group("hanging page"), shredder.Group("clean mouth"));
        clean.Object.Hide();
        script.Print = [hanging.Object, clean.Object];
        hanging.Part(Level03Paintings.ShredderPage);
        hanging.Area("full bin", 300, 400, 660, 420).Says(Line(30));
        var mouth = ZoomShot(16, hanging.Area("mouth", 300, 0, 660, 200), Level03Paintings.ShredderMouth);
        mouth.Collectable(LastPage, Level03Paintings.ShredderMouthPage).Hides(hangingInRoom).Taken.Calls(script.PrintPaperCollected);
        spit.Automatic().Sounds(QuaySounds.Burp).Plays(0.9f, clip => clip.Show(heap.Holder.Object).Vanish(bin, 0.3f)).Hides(bin).Shows(heap)
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L3_Strips");
    }

    private void LayStrips()
    {
        var panel = InnerPanel(1, Strips, Level03Paintings.Velvet);
        var (whole, outline) = (panel.Part(Level03Paintings.WholePage).Hidden(), panel.Part(Level03Paintings.RackOutline).Hidden());
        strips = Riddle(1, panel, new StripBoard(), tips: 2);
        strips.Manager.CanShowSolvingCanvas = true;
        (script.SovlvingsBGs, script.SideClueBG6) = ([strips.Object, whole.Object], outline.Object);
        strips.Manager.OnSolvingSideHint.Calls(script.BG6SideClueShow);
        strips.Manager.OnSolvingCompleted.Calls(script.OnClueViewed);
    }
}
