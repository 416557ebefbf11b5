using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The things that Velmira can take, as they look in close-ups, in panels and in the inventory bar.</summary>
internal static class Items
{
    public static readonly SKColor Violet = OriskasTelephone.Ribbon;

    public static Prop Pump => new(GardenThings.FootPump(SurgeryMaterials.MintEnamel));
    public static Prop Secateurs => new(GardenThings.Secateurs(SurgeryMaterials.PinkEnamel));
    public static Prop Honey => HoneySet.Shut;
    public static Prop CarKeys => new(KeyRings.Twelve());
    public static Prop Wire => new(GardenThings.WireLoop());
    public static Prop Stick => new(Sticks.Practice());
    public static Prop Cane => new(GardenThings.Cane());
    public static Prop Roll => new(Tickets.Roll());
    public static Prop Notepad => new(DoctorsPapers.Notepad(SurgeryMaterials.PinkEnamel.Color));
    public static Prop Hook => new(GardenThings.LongHook());
    public static Prop Tea => new(Sticks.Tea());
    public static Prop GarageKey => HoneySet.GarageKey;
    public static Prop StickyKey => HoneySet.StickyKey;
    public static Prop PencilCase => new(DeskThings.PencilCase(SurgeryMaterials.PinkLeather));
    public static Prop Pencil => new(DeskThings.Pencil(new(92, 168, 142)));
    public static Prop XRay => new(DoctorsPapers.Film());
    public static Prop Battery => new(Spares.Battery(new(206, 96, 116)));
    public static Prop Figure => new(Patients.Of());
    public static Prop EyeChart => new(DoctorsPapers.RolledChart());
    public static Prop Tweezers => new(Instruments.Tweezers());
    public static Prop Cable => new(DeskThings.ChargingCable(SurgeryMaterials.MintEnamel));
    public static Prop Screwdriver => new(Tools.Screwdriver(new Material(new(96, 176, 150), Grain.Wood, 0.6f, 0.4f)));
    public static Prop Ticket => new(Tickets.Number("48"));
    public static Prop Tray => new(Instruments.TrayWithSyringe());
    public static Prop Torch => new(DeskThings.Torch(SurgeryMaterials.PinkEnamel));
    public static Prop Phone => new(OriskasTelephone.Of());
    public static Prop Tablet => new(Handhelds.Tablet());
    public static Prop Biscuit => new(TeaThings.Biscuit());
    public static Prop WindUpKey => new(KeyRings.WindUp());
    public static Prop Chest => new(Instruments.MedicineChest());
    public static Prop Note => new(DoctorsPapers.Note());
    public static Prop Pole => new(GardenThings.WindowPole());
    public static Prop Cup => new(TeaThings.Cup(SurgeryMaterials.Mint.Color, hasTea: true));
    public static Prop WatchKey => new(KeyRings.WatchKey());
    public static Prop PenDrive => new(Handhelds.PenDrive(new(206, 96, 116)));
    public static Prop Drops => new(Crockery.Bottle(new(62, 104, 190), "game-icons:hearts"));
    public static Prop Needle => new(Instruments.Needle(isBoiled: false));
    public static Prop CleanNeedle => new(Instruments.Needle(isBoiled: true));
    public static Prop Jab => new(Instruments.Syringe());
    public static Prop Bandages => new(DoctorsPapers.BandageBook());
    public static Prop Cotton => new(Instruments.CottonWool());
    public static Prop Envelope => new(DoctorsPapers.Envelope());
    public static Prop Album => new(DoctorsPapers.Album());
}
