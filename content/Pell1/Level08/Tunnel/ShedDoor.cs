/*
 * Registers what the search gives, builds the close-up of the locked shed, and paints its door
 * with the bench behind it. Shed makes the bench area hidden and stores it in search; the shed key
 * then slides the door away and shows both that area and the open shed in the tunnel. AtShedBench
 * comes last because it needs search and the close-up.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>The search hands over what the motor lacks.</summary>
    private void Shed()
    {
        Gift(Spanner, uses: 2);
        Gift(GreaseGun);
        Gift(FrontWheel);
        Gift(ExhaustPipe);
        var ajar = tunnel.Part(TunnelRoom.ShedOpen).Hidden();
        tunnel.Area("searched shed", 1374, 430, 164, 362).Says("Pell_L8_Shed");
        var shed = ZoomShot(3, tunnel.Area("shed", 1374, 430, 164, 362), ShedDoor.Ground);
        var unlock = StepsIn(0, shed);
        search = shed.Area("bench", 170, 60, 920, 740).Refuses("Pell_L8_ShedFinds").Hidden();
        var door = shed.Framed("door").Part(ShedDoor.Leaf);
        // The door's right edge lies at 1110, so a shift of -1130 takes it to -20, wholly out of
        // the picture, before it is hidden.
        unlock.Drop(ShedKey, SKRectI.Create(760, 340, 340, 380)).Says(Line(5)).Refuses("Pell_L8_MotorsOwnKey", MotorKey).Sounds(HouseSounds.LockOpens)
            .Plays(0.9f, clip => clip.Shift(door, -1130, 0, 0.3f, ease: Ease.InQuad))
            .Hides(door).Shows(search, ajar);
        AtShedBench(shed);
    }
}

/// <summary>A tarred door, and behind it a full bench in the light of a lantern.</summary>
internal sealed class ShedDoor() : CloseUp(GardenLight.Tunnel)
{
    private static readonly ShedDoor View = new();
    public static Painting Ground { get; } = View.Background("shed-door-close-up");
    public static Painting Leaf { get; } = View.Part("shed-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Boards(Whole, Tar.Lit(0.1f), 9);
            var inside = new SKRect(170, 60, 1090, 800);
            p.Fill(inside, new(44, 32, 40));
            using (p.Inside(inside))
            {
                // At 0.69 a bench of 1920 by 1080 measures about 1325 by 745. Set at -110, 60 it
                // reaches 1215 and 805, which just covers the opening down to 800.
                const float scale = 0.69f;
                p.Copy(ShedBench.Ground, -110, 60, scale);
                // The spares are paintings apart from the bench's ground, so they are copied in
                // with the same scale and offset: one at x 1000 lands at 580.
                foreach (var spare in ShedBench.Spares)
                    p.Copy(spare, -110 + spare.Place.X * scale, 60 + spare.Place.Y * scale, scale);
            }
            p.Hollow(inside, 60);
            p.Later(q => q.Glow(630, 300, 420, new(255, 180, 90), 0.2f));
        });
        s.Apart("shed-door", p =>
        {
            // Overlaps the opening by 20 at the left, top and right and by 40 below, so no light
            // shows round the shut door.
            var door = new SKRect(150, 40, 1110, 840);
            p.Shadow(door, 20, 0.7f);
            p.Boards(door, Tar.Of(new(112, 94, 92)), 6, 10, 168, 718);
            p.Form(Paths.Rect(860, 400, 200, 50), Material.Iron.Lit(0.2f), 14);
            p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 930, 640, 250, Footing.Hanging);
        });
    }
}
