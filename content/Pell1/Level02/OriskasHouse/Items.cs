using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The things that Velmira can take, as they look in close-ups, in panels and in the inventory bar.</summary>
internal static class Items
{
    public static readonly SKColor Violet = OriskasTelephone.Ribbon;

    public static Prop Pump => new(OriskasThings.FootPump);
    public static Prop Secateurs => new(OriskasThings.Secateurs);
    public static Prop Honey => HoneySet.Shut;
    public static Prop CarKeys => new(OriskasThings.CarKeys);
    public static Prop Wire => new(OriskasThings.Wire);
    public static Prop Stick => new(OriskasThings.Stick);
    public static Prop Cane => new(OriskasThings.Cane);
    public static Prop Roll => new(OriskasThings.Roll);
    public static Prop Notepad => new(OriskasThings.Notepad);
    public static Prop Hook => new(OriskasThings.LongHook);
    public static Prop Tea => new(OriskasThings.Tea);
    public static Prop GarageKey => HoneySet.GarageKey;
    public static Prop StickyKey => HoneySet.StickyKey;
    public static Prop PencilCase => new(OriskasThings.PencilCase);
    public static Prop Pencil => new(OriskasThings.Pencil);
    public static Prop XRay => new(OriskasThings.Film);
    public static Prop Battery => new(OriskasThings.Battery);
    public static Prop Figure => new(Patients.Of());
    public static Prop EyeChart => new(OriskasThings.EyeChart);
    public static Prop Tweezers => new(OriskasThings.Tweezers);
    public static Prop Cable => new(OriskasThings.Cable);
    public static Prop Screwdriver => new(OriskasThings.Screwdriver);
    public static Prop Ticket => new(Tickets.Number("48"));
    public static Prop Tray => new(OriskasThings.Tray);
    public static Prop Torch => new(OriskasThings.Torch);
    public static Prop Phone => new(OriskasTelephone.Of());
    public static Prop Tablet => new(OriskasThings.Tablet);
    public static Prop Biscuit => new(OriskasThings.Biscuit);
    public static Prop WindUpKey => new(OriskasThings.WindUpKey);
    public static Prop Chest => new(OriskasThings.MedicineChest);
    public static Prop Note => new(DoctorsPapers.Note());
    public static Prop Pole => new(OriskasThings.WindowPole);
    public static Prop Cup => new(OriskasThings.Cup);
    public static Prop WatchKey => new(OriskasThings.WatchKey);
    public static Prop PenDrive => new(OriskasThings.PenDrive);
    public static Prop Drops => new(OriskasThings.Drops);
    public static Prop Needle => new(OriskasThings.Needle(isBoiled: false));
    public static Prop CleanNeedle => new(OriskasThings.Needle(isBoiled: true));
    public static Prop Jab => new(OriskasThings.Syringe(0.66f));
    public static Prop Bandages => new(OriskasThings.Bandages);
    public static Prop Cotton => new(OriskasThings.CottonWool);
    public static Prop Envelope => new(DoctorsPapers.Envelope());
    public static Prop Album => new(OriskasThings.Album);
}
