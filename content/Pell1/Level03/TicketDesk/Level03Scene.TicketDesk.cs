using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The ticket desk: three tickets and three bills for the same house.
public sealed partial class Level03Scene
{
    private Thing[] tickets = [], bills = [];

    private void TicketDesk()
    {
        LeadsOn(desk.Way("back to the records", records, 20, 325, 165, 540), 0);
        desk.Area("window", 640, 130, 530, 410).Says("Pell_L3_Window");
        var drawer = desk.Group("open drawer");
        drawer.Object.Hide();
        drawer.Part(Level03Paintings.OpenDrawer);
        drawer.Collectable(TicketWallet, Level03Paintings.TicketWallet);
        Sequence(24, desk.Group("bell and drawer")).Click(desk.Part(Level03Paintings.Bell)).Sounds(HouseSounds.ShipBell).Shows(drawer)
            .Completed.Calls(Hub.ShowAlphaText, Line(48));
        desk.Area("note", 750, 580, 110, 65).Says("Pell_L3_Desk");

        tickets = Papers(InnerPanel(5, TicketWallet, Level03Paintings.WalletPanel), 29, 53, Level03Paintings.WalletPapers, WalletPanel.Right, script.TicketsOnTable, script.TicketGreenGlow,
            [script.CheckTicketInteger1, script.CheckTicketInteger2, script.CheckTicketInteger3, script.CheckTicketInteger4, script.CheckTicketInteger5],
            [script.TicketClcik1, script.TicketClcik2, script.TicketClcik3]);
        script.TicketGreen = [.. tickets.Select(ticket => ticket.Object)];
        bills = Papers(InnerPanel(6, BillFolder, Level03Paintings.FolderPanel), 30, 54, Level03Paintings.FolderPapers, FolderPanel.Right, script.BillsOnTable, script.HotelGreenGlow,
            [script.checkHotelBillanimation1, script.checkHotelBillanimation2, script.checkHotelBillanimation3, script.checkHotelBillanimation4],
            [script.HotelBillClcik1, script.HotelBillClcik2, script.HotelBillClcik3]);
        script.HotelBill = [.. bills.Select(bill => bill.Object)];
        Post();
    }

    private void Post()
    {
        var tube = ZoomShot(32, desk.Area("post tube", 1300, 460, 210, 230), Level03Paintings.PostTube);
        var send = Sequence(28, tube);
        var folder = tube.Collectable(BillFolder, Level03Paintings.PostTubeFolder).Hidden();
        var (capsule, down) = (tube.Part(Level03Paintings.PostTubeCapsule).Hidden(), tube.Part(Level03Paintings.PostTubeLeverDown).Hidden());
        var idle = tube.Part(Level03Paintings.PostTubeLeverUp).Says(Line(46));
        var lever = tube.Part(Level03Paintings.PostTubeLeverUp).Hidden();
        send.Drop(FullCapsule, SKRectI.Create(290, 210, 460, 460)).Says(Line(46)).Refuses(Line(47)).Sounds(HouseSounds.MetalClang)
            .Plays(0.5f, clip => clip.Appear(capsule)).Hides(idle).Shows(capsule, lever);
        send.Click(lever).Sounds(QuaySounds.CapsuleFlies).Plays(4.4f, clip => clip.Vanish(lever, until: 0.1f).Appear(down, until: 0.1f).Vanish(capsule, 0.2f, 0.5f).Appear(folder, 3.9f))
            .Hides(lever, capsule).Shows(down, folder);

        var last = desk.Part(Level03Paintings.LastCapsule);
        ZoomShot(31, desk.Area("capsules", 334, 376, 222, 164), Level03Paintings.CapsuleShelf).Collectable(Capsule, Level03Paintings.CapsuleShelfCapsule).Hides(last);
        var panel = InnerPanel(4, Capsule, Level03Paintings.Velvet);
        var fill = Sequence(25, panel);
        var (open, shut) = (panel.Part(Level03Paintings.CapsulePanelOpen), panel.Part(Level03Paintings.CapsulePanelShut).Hidden());
        fill.Drop(Order, SKRectI.Create(240, 250, 800, 380)).Says(Line(45)).Sounds(HouseSounds.Paper).Plays(0.8f, clip => clip.Vanish(open, 0.2f).Appear(shut, 0.2f))
            .Hides(open).Shows(shut).ThenClosesPanel().Started.Calls(script.FillCapsule);
    }

    /// <summary>Papers that are opened one by one. Once all lie open, the right ones can be kept.</summary>
    /// <param name="pictures">Of each paper closed and open, and of the right ones where they are kept.</param>
    private Thing[] Papers(InnerPanel panel, int sequence, int refusal, (Painting[] Closed, Painting[] Open, Painting[] Kept) pictures, int[] rightOnes,
        List<SceneObject> onTable, List<SceneObject> kept, Action[] opened, Action[] picked)
    {
        var open = Sequence(sequence, panel);
        var lying = pictures.Open.Select(picture => panel.Part(picture).Hidden()).ToArray();
        foreach (var wrong in lying.Where((_, i) => !rightOnes.Contains(i)))
            wrong.Says(Line(refusal));
        var right = new Thing[rightOnes.Length];
        for (var i = 0; i < right.Length; i++)
        {
            var picture = pictures.Open[rightOnes[i]];
            onTable.Add(lying[rightOnes[i]].Object);
            kept.Add(panel.Part(pictures.Kept[i]).Hidden().Object);
            right[i] = panel.Area($"right paper {i}", picture.Area).Hidden();
            right[i].Sounds(HouseSounds.Paper).Clicked.Calls(picked[i]);
            right[i].Object.Add<PulledButton>();
        }
        for (var i = 0; i < opened.Length; i++)
        {
            var (closed, paper) = (panel.Part(pictures.Closed[i]), lying[i]);
            open.Click(closed).Sounds(HouseSounds.Paper).Plays(0.4f, clip => clip.Vanish(closed).Appear(paper)).Hides(closed).Shows(paper).Started.Calls(opened[i]);
        }
        return right;
    }
}
