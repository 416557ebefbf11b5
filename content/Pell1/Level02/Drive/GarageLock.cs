using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtGarageDoor()
    {
        toGarage = LeadsOn(drive.Way("to the garage", garage, 790, 372, 446, 288), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var door = ZoomShot(4, drive.Area("garage door", 790, 372, 446, 288), GarageLock.Ground);
        var gate = drive.Shutter(DriveRoom.GarageGate);
        door.Area("handle", 370, 620, 520, 90).Says("Pell_L2_Pulled");
        var key = door.Part(GarageLock.Key).Hidden();
        var unlock = StepsIn(36, door).Drop(GarageKey, GarageLock.Keyhole).Says(Line(0)).Refuses(Refusal(0), CarKeys)
            .Refuses(Refusal(10), StickyKey)
            .Sounds(HouseSounds.KeyInLock)
            .Plays(0.9f, clip => clip.Appear(key, until: 0.2f).Turn(key, -30, 0.4f, 0.7f)).ThenCloses(0.2f);
        door.Part(GarageLock.Keyhole);
        key.Object.MoveToFront();
        unlock.Started.Calls(script.PlayGraggeOpenAnimSave);
        unlock.Completed.Calls(script.PlayGraggeOpenAnim);
        StepsOn(35, drive.Group("garage door rises")).Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.8f, clip => clip.Raise(gate).At(0.8f, Sound(HouseSounds.GearTurns).Play)
                .At(1.6f, Sound(HouseSounds.MetalClang).Play))
            .Hides(gate, door).Shows(toGarage).Completed.Says(Line(52));
    }
}

/// <summary>The lock of the garage, with Father's swallow on its plate.</summary>
internal sealed class GarageLock() : SmallSet(SurgeryLight.Dawn, centimetre: 22, above: 5, far: 90)
{
    private static readonly GarageLock View = new();
    public static Painting Ground { get; } = View.Background("garage-lock");
    public static Painting Keyhole { get; } = View.Part("garage-lock-keyhole");
    public static Painting Key { get; } = View.Part("garage-lock-key");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = 0; i < 4; i++)
                c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.14f - i % 2 * 0.02f) with { Grain = Grain.Wood, Strength = 0.3f },
                    new(0, -27.4f + i * 17, -4), new(74, 16.6f, 4), 1.6f);
            c.Chips(Material.Oak, 0.8f, new(-22, -10, -4), new(0.1f, 0.2f, 1), new(0.4f, -0.3f, 1), new(-0.5f, 0.1f, 1));
        });
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.Chrome.Lit(-0.1f), new(0, -4, -1), new(28, 15, 2), 6);
            c.Block(SurgeryMaterials.Chrome, new(0, -4, -0.4f), new(25.6f, 12.6f, 2), 5);
            foreach (var x in new[] { -10.6f, 10.6f })
                c.Screw(new(x, -4, 0.8f), 0.8f);
            using (c.At(-4.4f, -4, 0.8f, scale: 0.62f))
                c.Swallow(Material.Brass);
            c.Bend(SurgeryMaterials.Chrome, 1.2f, 1.2f, 0, new(-11, 10.4f, -2), new(-10.6f, 11, 3.4f),
                new(10.6f, 11, 3.4f), new(11, 10.4f, -2));
            foreach (var x in new[] { -11f, 11 })
                c.Ball(SurgeryMaterials.Chrome, new(x, 10.4f, -1.6f), new Vector3(2.4f, 2.4f, 1));
        });
        set.Apart("garage-lock-keyhole", new(c =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Material.Brass, "M0 0L3.4 0L3.2 -0.8L2.6 -1.2L0 -1.2Z", 0.2f);
            c.Ball(Makings.Dark, new(0, -0.6f, 1.3f), new Vector3(0.9f, 0.9f, 0.3f));
            c.Block(Makings.Dark, new(0, 0.8f, 1.3f), new(0.8f, 2.2f, 0.4f), 0.1f);
        }), 4, -4, 0.5f);
        set.Apart("garage-lock-key", new(c =>
        {
            using (c.At(0, 0, 8.4f, turn: 62))
                c.Put(HoneySet.GarageKey);
        }), 1.4f, -4, 0);
    }
}
