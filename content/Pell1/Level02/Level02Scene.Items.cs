namespace BrindleCove.Content.Pell1.Level02;

// What can be carried. Saves, scripts and hints know things by their numbers.
public sealed partial class Level02Scene
{
    private const int
        Pump = 0, Secateurs = 1, Honey = 2, CarKeys = 3, Wire = 4, Stick = 5, Cane = 6, Roll = 7, Notepad = 8, Hook = 9, Tea = 10, GarageKey = 11,
        PencilCase = 12, Pencil = 13, XRay = 14, Battery = 15, Figure = 16, EyeChart = 17, Tweezers = 18, Cable = 19, Screwdriver = 20, Ticket = 21, Tray = 22,
        Torch = 23, Phone = 24, Tablet = 25, Biscuit = 26, WindUpKey = 27, Chest = 28, DoctorsNote = 29, Pole = 30, Cup = 31, WatchKey = 32, PenDrive = 33, Drops = 34,
        Needle = 35, Jab = 36, StickyKey = 37, Bandages = 38, CleanNeedle = 39, Cotton = 40, Envelope = 41, Album = 42;
}
