using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level04.Boards;
using BrindleCove.Content.Pell1.Level04.CloseUps;
using BrindleCove.Content.Pell1.Level04.Panels;
using BrindleCove.Content.Pell1.Level04.Rooms;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level04;

// Room 48: a telephone, a wardrobe, a cold battery, and a mobile that only knows one number.
public sealed partial class Level04Scene
{
    private Thing curtains = null!, boxes = null!;
    private Solving wardrobeLock = null!, mobileCode = null!;

    private void Bedroom()
    {
        var day = room.Group("by daylight");
        day.Object.Hide();
        day.Part(Room48.Open);
        curtains = room.Area("curtains", 250, 100, 450, 600);
        Sequence(31, room.Group("window")).Click(curtains).Says(Line(35)).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Appear(day)).Hides(curtains).Shows(day);

        ZoomShot(34, day.Area("headboard", 690, 520, 330, 110), Headboard.Ground).Opened.Calls(script.BG5_SolvingClueViewed);
        day.Area("mended lamp", 1050, 380, 120, 200).Says("Pell_L4_Lamp");
        day.Area("mended chair", 1430, 620, 190, 330).Says("Pell_L4_Chair");
        day.Area("harbour", 320, 150, 300, 440).Says("Pell_L4_View");
        Dust(day, 420, 180, 900, 760);
        Telephone();
        SearchWardrobe();

        var bar = ZoomShot(36, day.Area("mini-bar", 356, 664, 220, 210), MiniBar.Ground);
        var cool = Sequence(32, bar);
        var battery = bar.Collectable(Battery, MiniBar.Battery).Hidden();
        battery.Taken.Calls(Hub.ShowAlphaText, Line(40));
        var door = bar.Part(MiniBar.Door);
        cool.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Show(battery.Holder.Object).Vanish(door)).Hides(door).Shows(battery);

        MendMobile();
        LeadsOn(room.Way("back to the lounge", lounge, 1760, 240, 140, 760), -90).Sounds(HouseSounds.DoorOpen);

        void Telephone()
        {
            var table = ZoomShot(37, day.Area("nightstand", 1070, 580, 190, 220), Nightstand.Ground);
            var tidy = Sequence(27, table, inOrder: true);
            table.Part(Nightstand.Photo);
            var pulled = table.Part(Nightstand.PlugIn).Hidden();
            var body = table.Part(Nightstand.Telephone);
            var hung = table.Part(Nightstand.Hung).Hidden();
            var lift = table.Over(Nightstand.Telephone).Hidden();
            var idle = table.Part(Nightstand.PlugOut).Says(Line(38));
            var plug = table.Part(Nightstand.PlugOut).Hidden();
            var receiver = table.Part(Nightstand.Receiver);
            tidy.Click(receiver).Says(Line(37)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(receiver).Appear(hung)).Hides(receiver, idle).Shows(hung, plug);
            tidy.Click(plug).Says(Line(38)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(plug).Appear(pulled)).Hides(plug).Shows(pulled, lift);
            tidy.Click(lift).Sounds(InterfaceSounds.WoodKnock).Plays(1.2f, clip => clip.Vanish(body, until: 0.4f).Vanish(hung, until: 0.4f).Vanish(pulled, until: 0.4f)).Hides(lift, body, hung, pulled, table).ThenCloses(0.4f)
                .Completed.Calls(script.BG5_AfterTookPhoto);
        }

        void SearchWardrobe()
        {
            var wardrobe = ZoomShot(31, day.Area("wardrobe", 1286, 210, 250, 620), Wardrobe.Ground);
            var opens = Sequence(25, wardrobe);
            var aside = wardrobe.Part(Wardrobe.CoatsAside).Hidden();
            boxes = wardrobe.Area("boxes", 230, 420, 800, 420).Hidden();
            var coats = wardrobe.Part(Wardrobe.Coats);
            var hang = wardrobe.Over(Wardrobe.Coats).Hidden();
            var doors = wardrobe.Part(Wardrobe.Doors);
            var plate = ZoomShot(35, wardrobe.Area("lock with a swallow", 410, 320, 440, 250), WardrobeLock.Ground);
            plate.Opened.Calls(Hub.ShowAlphaText, Line(36));
            opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Vanish(doors)).Hides(plate, doors).Shows(hang);
            opens.Click(hang).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(coats).Appear(aside)).Hides(hang, coats).Shows(aside, boxes);
            var swallows = new WardrobeKeypad();
            wardrobeLock = Riddle(5, plate, swallows).Tips(-1, 6);
            wardrobeLock.Manager.OnSolvingCompleted.Calls(script.BG5_SolvingCompleted);
            script.bg5Solving = swallows.Board;

            var search = Search(1, "BG 5 Hidden Gameplay Compleeted", boxes, WardrobeFloor.Ground);
            string[] markers = ["4", "3", "2", "1", "0", "9", "6", "8", "7", "5"];
            foreach (var group in Enumerable.Range(0, markers.Length).Chunk(5))
                search.Group([.. group.Select(thing => (WardrobeFloor.Things[thing], WardrobeFloor.Icons[thing], markers[thing]))]);
            search.Completed.Calls(script.AfterCompleteHiddenGameplay);
            script.hiddenGameManager = search.Manager;
            script.hiddentGameplayBtn = boxes.Object;
        }

        void MendMobile()
        {
            InnerPanel(3, Photo, PhotoPanel.Ground).Opened.Calls(script.BG5_Solving2ClueViewed);
            var mobile = InnerPanel(4, Mobile, MobilePanel.Ground);
            var mends = Sequence(33, mobile, inOrder: true);
            var fitted = mobile.Part(MobilePanel.Battery).Hidden();
            var back = mobile.Part(MobilePanel.Back);
            mends.Click(back).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(back)).Hides(back);
            mends.Drop(Battery, MobilePanel.Bay).Says(Line(41)).SaysFirst(Line(41)).Sounds(HouseSounds.LockNotch).Plays(0.8f, clip => clip.Appear(fitted, until: 0.3f)).Shows(fitted).Completed.Calls(script.MobileIsLit);
            script.mobileBlockText = mobile.Area("no code known", 400, 60, 460, 770).Says(Line(42)).Hidden().Object;
            mobileCode = Riddle(6, mobile, new MobilePad(), tips: 7);
            mobileCode.Object.Hide();
            mobileCode.Manager.OnSolvingCompleted.Calls(script.BG5_CellPhoneSolvingCompleted);
            script.mobileSolving = mobileCode.Manager;
        }
    }
}
