using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level04;

// Room 48: a telephone, a wardrobe, a cold battery, and a mobile that only knows one number.
public sealed partial class Level04Scene
{
    private Thing curtains = null!, boxes = null!;
    private Solving wardrobeLock = null!, mobileCode = null!;

    private void Bedroom()
    {
        var scratched = room.Area("headboard in the dark", 726, 516, 314, 118).Says("Pell_L4_Headboard");
        var day = room.Group("by daylight");
        day.Object.Hide();
        day.Part(Room48.Open);
        curtains = room.Area("curtains", 250, 100, 450, 600);
        Sequence(31, room.Group("window")).Click(curtains).Says(Line(35)).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Appear(day)).Hides(curtains, scratched).Shows(day);

        ZoomShot(34, day.Area("headboard", 726, 516, 314, 118), Headboard.Ground).Opened.Calls(script.BG5_SolvingClueViewed);
        day.Area("bed", 640, 634, 426, 306).Says("Pell_L4_Bed");
        day.Area("vase", 424, 604, 48, 80).Says("Pell_L4_Vase");
        day.Area("mended lamp", 1050, 380, 104, 200).Says("Pell_L4_Lamp");
        day.Area("mended chair", 1430, 620, 190, 330).Says("Pell_L4_Chair");
        day.Area("harbour", 320, 150, 300, 440).Says("Pell_L4_View");
        Dust(day, 420, 180, 900, 760);
        Telephone();
        SearchWardrobe();

        var bar = ZoomShot(36, day.Area("mini-bar", 356, 664, 220, 210), MiniBar.Ground);
        var cool = Sequence(32, bar);
        bar.Area("bottles", 110, 140, 1040, 630).Says("Pell_L4_Bottles");
        bar.Area("chocolate", 655, 575, 190, 196).Says("Pell_L4_Chocolate");
        var battery = bar.Collectable(Battery, MiniBar.Battery).Hidden();
        battery.Taken.Calls(Hub.ShowAlphaText, Line(40));
        var door = bar.Part(MiniBar.Door);
        cool.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Show(battery.Holder.Object).Vanish(door)).Hides(door).Shows(battery);

        MendMobile();
        LeadsOn(room.Way("back to the lounge", lounge, 1760, 240, 140, 760), -90).Sounds(HouseSounds.DoorOpen);

        // The receiver and the plug can be seen to in any order. Then the telephone wobbles, and shows why.
        void Telephone()
        {
            var table = ZoomShot(37, day.Area("nightstand", 1070, 524, 190, 276), Nightstand.Ground);
            var tidy = Sequence(27, table);
            var photo = table.Part(Nightstand.Photo);
            var take = table.Over(Nightstand.Photo).Hidden();
            var pulled = table.Part(Nightstand.PlugIn).Hidden();
            var pulledBeside = table.Part(Nightstand.PlugInBeside).Hidden();
            var body = table.Part(Nightstand.Telephone).Says(Line(37));
            var hung = table.Part(Nightstand.Hung).Hidden();
            var beside = table.Group("telephone beside the photo");
            beside.Part(Nightstand.Telephone, Nightstand.Telephone.Place.X + Nightstand.Aside, Nightstand.Telephone.Place.Y);
            beside.Part(Nightstand.Hung, Nightstand.Hung.Place.X + Nightstand.Aside, Nightstand.Hung.Place.Y);
            beside.Object.Hide();
            var hasPlug = table.Over(Nightstand.Telephone).Says("Pell_L4_Receiver").Hidden();
            var hasReceiver = table.Group("receiver is on");
            hasReceiver.Object.Hide();
            hasReceiver.Over(Nightstand.Telephone).Says("Pell_L4_Plug");
            var lift = hasReceiver.Over(Nightstand.Telephone).Hidden();
            var plug = table.Part(Nightstand.PlugOut);
            var receiver = table.Part(Nightstand.Receiver);
            tidy.Click(receiver).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(receiver).Appear(hung)).Hides(receiver).Shows(hung, hasReceiver).Completed.Calls(script.TelephoneCanRing);
            tidy.Click(plug).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(plug).Appear(pulled)).Hides(plug).Shows(pulled, hasPlug, lift).Completed.Calls(script.TelephoneCanRing);
            tidy.Click(lift).Sounds(InterfaceSounds.WoodKnock).Plays(1.3f, clip =>
            {
                foreach (var part in new[] { body, hung })
                {
                    var place = part.Object.Box!.Offset;
                    clip.Move(part.Object, place + new Vector2(60, 110), until: 0.4f).Move(part.Object, place + new Vector2(Nightstand.Aside, 0), until: 1.1f, ease: Ease.InOutSine);
                }
                clip.Vanish(pulled, 0.2f, 0.6f).Appear(pulledBeside, 0.7f, 1.1f).At(1.1f, Sound(InterfaceSounds.WoodKnock).Play);
            }).Hides(hasReceiver, hasPlug, body, hung, pulled).Shows(beside, pulledBeside, take);
            tidy.Click(take).Plays(0.2f, clip => clip.Vanish(photo)).Hides(take).ThenCloses(1.2f).Completed.Calls(script.BG5_AfterTookPhoto);
            script.PhotoIsTaken.Hides(take, photo, table);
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
            plate.Greets(Line(36));
            opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Vanish(doors)).Hides(plate, doors).Shows(hang);
            opens.Click(hang).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(coats).Appear(aside)).Hides(hang, coats).Shows(aside, boxes);
            var swallows = new WardrobeKeypad();
            wardrobeLock = Riddle(5, plate, swallows).Tips(-1, 6).Lacks("Pell_L4_NoCode_Wardrobe");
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
            var front = mobile.Part(MobilePanel.Front).Hidden();
            mends.Click(back).Sounds(HouseSounds.LockNotch).Plays(0.8f, clip => clip.Move(back.Object, back.Object.Box!.Offset - new Vector2(0, 330), until: 0.7f, ease: Ease.InOutSine).Vanish(back, 0.4f, 0.8f)).Hides(back);
            mends.Drop(Battery, MobilePanel.Bay).Says(Line(41)).SaysFirst(Line(41)).Sounds(HouseSounds.LockNotch).Plays(1.2f, clip => clip.Appear(fitted, until: 0.3f).Appear(front, 1.1f, 1.2f)).Shows(fitted, front).Completed.Calls(script.MobileIsLit);
            script.mobileBlockText = mobile.Area("no code known", 400, 60, 460, 770).Says(Line(42)).Hidden().Object;
            mobileCode = Riddle(6, mobile, new MobilePad(), tips: 7);
            mobileCode.Object.Hide();
            mobileCode.Manager.OnSolvingCompleted.Calls(script.BG5_CellPhoneSolvingCompleted);
            script.mobileSolving = mobileCode.Manager;
        }
    }
}
