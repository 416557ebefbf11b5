using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level10.Rooms;
using BrindleCove.Content.Pell1.Level10.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10.CloseUps;

/// <summary>The sideboard: first two doors and a lock, then a toaster on felt.</summary>
internal sealed class SideboardView() : CloseUp(PensionLight.Breakfast)
{
    private static readonly SideboardView View = new();

    public static Painting Ground { get; } = View.Background("sideboard-view");
    public static Painting ToasterBack { get; } = View.Part("sideboard-toaster-back", SKRectI.Create(421, 303, 442, 303));
    public static Painting Toaster { get; } = View.Part("sideboard-toaster", SKRectI.Create(345, 296, 602, 412));
    public static Painting Toast { get; } = View.Part("sideboard-toast", SKRectI.Create(434, 111, 410, 250));
    public static Painting Buttered { get; } = View.Part("sideboard-buttered", SKRectI.Create(512, 162, 242, 165));
    public static Painting Jammed { get; } = View.Part("sideboard-jammed", SKRectI.Create(530, 181, 204, 131));
    public static Painting Doors { get; } = View.Part("sideboard-doors", SKRectI.Create(26, -4, 1208, 868));

    /// <summary>The lock on the doors.</summary>
    public static readonly SKRectI Lock = SKRectI.Create(450, 330, 360, 190);

    /// <summary>Where slices go in, and come out.</summary>
    public static readonly SKRectI Slots = SKRectI.Create(380, 260, 500, 420);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, PensionLight.Mint, 150);
            p.Form(new SKRect(260, 650, 1000, 730), Material.Velvet.Of(new(160, 50, 66)), 10);
        });
        s.Apart("sideboard-toaster-back", p =>
        {
            BreakfastRoom.Toaster(p, 630, 600, 300);
            p.Later(q => q.Glow(560, 370, 60, SKColors.White, 0.5f));
        });
        s.Apart("sideboard-toaster", p => BreakfastRoom.Toaster(p, 630, 700, 410));
        s.Apart("sideboard-toast", p => p.Put(PensionThings.Bread, 630, 344, 230, Footing.Free));
        s.Apart("sideboard-buttered", p => p.Form("M520 190C560 160 690 164 734 184C756 230 736 280 744 312C690 322 570 318 524 312C532 270 510 230 520 190Z", new(new(252, 222, 110), Grain.None, Gloss: 0.3f), 5, 3));
        s.Apart("sideboard-jammed", p => p.Form("M538 204C580 180 680 184 716 200C734 236 716 270 724 298C680 306 590 304 542 298C548 264 528 236 538 204Z", new(new(126, 36, 82), Grain.None, Gloss: 0.6f), 5, 3));
        s.Apart("sideboard-doors", p =>
        {
            p.Fill(new SKRect(606, -20, 654, 900), PensionLight.Mint.Color.Lit(-0.6f));
            foreach (var leaf in new[] { new SKRect(30, -20, 626, 900), new SKRect(634, -20, 1230, 900) })
            {
                p.Form(leaf, PensionLight.Mint, 6, upright: true);
                p.Panel(leaf.Shrink(64, 90), PensionLight.Mint.Lit(0.12f), 18, upright: true);
            }
            var plate = SKRect.Create(Lock.Left, Lock.Top, Lock.Width, Lock.Height);
            p.Plate(plate, Material.Brass, 20, 8);
            for (var i = 0; i < 4; i++)
            {
                p.Fill(Paths.Rect(plate.Left + 26 + i * 80, plate.Top + 56, 68, 104), new(236, 220, 182), 8);
                Furnishings.EggHat(p, 0, plate.Left + 60 + i * 80, plate.Top + 108, 58);
            }
            p.Swallow(plate.MidX, plate.Top + 28, 32, new(92, 56, 36), 1.4f);
        });
    }
}
