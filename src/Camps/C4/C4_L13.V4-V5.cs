/*
 * Builds two parts of the lesson: V5, a talk in pictures about the full drawer in Fox's tidy room,
 * and V4, a song in which the friends clean. V5 hands TalkInPictures its speakers, lines and
 * pictures in the order of the story, while V4 pairs four lines with four pages and takes its
 * times from the SongSheet. The pictures come from static helpers that keep no state. In a picture
 * the later piece lies over the earlier one, and the drawer and the sandwich depend on that.
 */
namespace Kestova.Camps;

// Fox's room is clean. Only his drawer isn't.
public sealed partial class C4_L13
{
    /// <summary>
    /// The garden page is passed apart from the eight exchanges, though the story gets there only
    /// after ItGoesOut(). The exchanges must keep their order, because the chest stays shut until
    /// ItBursts().
    /// </summary>
    public Node V5() => TalkInPictures(ItIsOutside(),
        ("mum", "Fox, is your room clean?", MumLooksIn()),
        ("fox proud", "Yes, it is! Look, the floor is empty.", AnEmptyFloor()),
        ("mum happy", "Very good! And what's in this drawer?", ThisDrawer()),
        ("fox worried", "Nothing! Please don't open it!", DontPull()),
        ("mum effort", "One, two, three!", ItBursts()),
        ("fox happy", "My sandwich! There you are!", AnOldFriend()),
        ("mum surprised", "It's green, Fox! How old is it?", ItHasEyes()),
        ("fox happy", "Look! It wants to go outside.", ItGoesOut()));

    static Node MumLooksIn() => View(Place.Bedroom, 1.35f, -120,
        Box(470, 60, 560, 960, 20, "#FFF6E6", "#E9CFA8"),
        Box(470, 50, 480, 920, 10, "#FFE9B0", "#FFD58A"),
        Friend("mum", 430, Pose.Ask, 1.4f, -520),
        Pic("shut chest", -640, -130, 560),
        Friend("fox", -330, Pose.Refuse, 1.25f, -480).FacingRight().Feels(Feeling.Surprised));

    static Node AnEmptyFloor() => View(Place.Bedroom, 1.25f, 0, 60,
        Pic("shut chest", 700, -40, 430),
        Friend("fox", -260, Pose.Explain, 1.5f, -430).Feels(Feeling.Proud),
        Pic("✨", -780, -240, 190).Comes(.3f), Pic("✨", 170, -330, 170).Comes(.6f), Pic("✨", 420, -250, 130).Comes(.9f),
        Pic("🧦", 560, 10, 130).Turned(160));

    static Node ThisDrawer() => View(Place.Bedroom, 1.7f, 300, 100,
        Friend("mum", -560, Pose.Point, 1.55f, -700).FacingRight(),
        Pic("shut chest", 200, -10, 980),
        Friend("fox", 810, Pose.Think, .95f, -500).Feels(Feeling.Worried));

    /// <summary>
    /// The three camera numbers are those of ThisDrawer(), so the room keeps still between the two
    /// lines while Fox moves in front of the chest.
    /// </summary>
    static Node DontPull() => View(Place.Bedroom, 1.7f, 300, 100,
        Pic("shut chest", 160, -10, 1040).Trembles(.5f),
        Friend("fox", 100, Pose.Refuse, 1.6f, -720).Feels(Feeling.Worried),
        Friend("mum", -760, Pose.Think, 1.35f, -640).FacingRight());

    // All that was in it is in the air.
    static Node ItBursts()
    {
        // Everything starts at 330, 40, under the shut chest, and sets off at .9. The flight lasts
        // .35 and is over at 1.25; the turn lasts 1.4, so a thing still spins where it landed
        // until 2.3.
        static Node Bursts(Sprite thing, float x, float y, float size, float turn) => Pic(thing, 330, 40, size).Moves(x, y, .9f, .35f).Turns(turn, .9f, 1.4f);
        // The shut chest is written after the open one, the toys and the drawer front, and hides
        // them until it leaves at .9. The things, the front and Mum begin to move at that same
        // moment, so these times must be changed together.
        return View(Place.Bedroom, 1.4f, 200,
            Pic("💥", 360, 120, 900).Comes(.9f).Leaves(1.5f),
            Pic(Chest, 460, -90, 820),
            Bursts("🧸", 60, 340, 330, 30), Bursts("📕", 780, 380, 250, -40), Bursts("⚽", 380, 440, 230, 90), Bursts("🧦", -200, 420, 260, -60), Bursts("🚗", 830, 90, 230, 20), Bursts("👕", 590, 250, 290, -25),
            Pic("old sandwich", 330, 40, 230).Moves(190, 110, .9f, .35f),
            Pic(DrawerFront, 460, -90, 820).Floating().Moves(60, -130, .9f, .3f),
            Pic("shut chest", 460, -90, 820).Leaves(.9f),
            Friend("mum", -330, Pose.Pull, 1.5f, -620).AtIt().FacingRight().Feels(Feeling.Effort).Moves(-520, -620, .9f, .3f));
    }

    /// <summary>
    /// The fly's three moves join without a gap: .2 + .7 is .9, .9 + .7 is 1.6, and at 2.3 it is
    /// back at 60, 60.
    /// </summary>
    static Node AnOldFriend() => View(Place.Bedroom, 1.5f, -200,
        Friend("mum", 640, Pose.Mouth, 1.35f, -600).Feels(Feeling.Surprised),
        Friend("fox", -180, Pose.Hold, 1.75f, -640, "old sandwich").Feels(Feeling.Content),
        Pic("💛", -420, 300, 170).Comes(.4f), Pic("💛", 130, 400, 130).Comes(.8f),
        Pic("🪰", 60, 60, 110).Moves(170, 190, .2f, .7f).Moves(20, 240, .9f, .7f).Moves(60, 60, 1.6f, .7f),
        Pic("🧸", -740, -240, 330).Turned(-70), Pic("🧦", 330, -300, 210));

    /// <summary>
    /// One sandwich leaves at .8, just when the other comes. In the walking one the bread fills 452
    /// of 512 units, so at size 520 it is about 459 wide, nearly the 460 of the old one: it seems
    /// to grow legs.
    /// </summary>
    static Node ItHasEyes() => View(Place.Bedroom, 2, 100, 120,
        Friend("mum", -520, Pose.Nose, 1.7f, -760).FacingRight().Feels(Feeling.Surprised),
        Friend("fox", 720, Pose.Shrug, 1.3f, -640).Feels(Feeling.Shy),
        Table(180, -460, 620, 260),
        Pic("old sandwich", 180, -50, 460).Floating().Leaves(.8f),
        Pic("walking sandwich", 180, 0, 520).Floating().Comes(.8f).Wobbles(6, 1.2f));

    /// <summary>
    /// The doorway reaches from -80 to 540. The sandwich starts outside it at -160 and arrives
    /// inside at 2.7, so it must be written after the doorway to be seen there.
    /// </summary>
    static Node ItGoesOut() => View(Place.Bedroom, 1.2f, 100,
        Doorway(230, 50, 620, 900, Mood.Day, Pic("autumn tree", 150, 80, 640), Heap(120, -290, 460)),
        Friend("mum", 760, Pose.Mouth, 1.3f, -540).Feels(Feeling.Surprised),
        Pic("walking sandwich", -160, -250, 330).Floating().Moves(180, -260, .3f, 2.4f).Wobbles(8, .4f).Wobbles(8, 1.3f),
        Friend("fox", -560, Pose.Wave, 1.4f, -540).FacingRight().Feels(Feeling.Happy));

    // It has found somebody as green as itself.
    static Node ItIsOutside() => View(Place.Garden, 1.5f, -200, 40,
        Heap(700, -270, 900),
        Pic("walking sandwich", -200, -120, 560).Floating().Wobbles(6, .3f),
        Friend("🐸", 260, Pose.Wave, 1.2f, -420),
        Pic("💛", 20, 290, 190).Comes(.5f),
        Falls("🍁", -640, 420, 160), Falls(Leaves, 780, 480, 150, .5f));

    // Everybody sweeps to the beat.
    public Node V4()
    {
        (string Line, Node Page)[] sung =
        [
            ("Sweep, sweep, sweep the floor,", SweepTheFloor()),
            ("Wipe the table, wipe the door,", WipeTheDoor()),
            ("Leaves outside and socks inside,", WhereTheyBelong()),
            ("Now there is no place to hide!", NoPlaceToHide()),
        ];
        var song = new SongSheet("mei", "stomp", [.. sung.Select(s => s.Line)], hasEcho: false);
        // Finds the time at which line i of the song begins, where i is also the number of its
        // page. First throws if the song has no such line.
        float[] begins = [.. sung.Select((_, i) => song.Lines.First(l => l.Line == i).At), song.Music.Length];
        // Page 0 is there from the start, and page i appears at begins[i] over those before it.
        // The voices sound at line.At from the same song, so pictures and singing keep together.
        return Scene(new C4_L13_V4 { aClip = song.Music },
        [
            AsOne(sung.Select((s, i) => (i == 0 ? s.Page : s.Page.Appears(begins[i])).With(
                song.Dance,
                Panel("line", -70, -440, 1360, 130, "#2B4A78", Text(s.Line, 76, 0, 0, 1300, weight: 800, color: Color.White))))),
            AsOne(song.Lines.Select(line => AsOne().Sounds(line.Voice, line.At))),
        ]);
    }

    // Whoever is small rides on the broom.
    static Node SweepTheFloor() => View(Place.LivingRoom, 1.3f, 100, 20,
        Friend("fox", 640, Pose.Sweep, 1.2f, -400),
        Friend("mei", 0, Pose.Sweep, 1.45f, -430).Feels(Feeling.Sings),
        Friend("pip", -630, Pose.Sweep, 1.2f, -400).FacingRight(),
        Pic("💨", -330, -230, 190).Mirrored(), Pic("💨", 330, -240, 170),
        Pic("🎵", -330, 330, 170), Pic("🎶", 360, 340, 190));

    /// <summary>
    /// Mouse and sponge are one group, so a single move carries both: there from .3 to 1.3, back
    /// from 1.5 to 2.5.
    /// </summary>
    static Node WipeTheDoor() => View(Place.Kitchen, 1.3f, 100, 20,
        Pic("scenery/door", 560, 60, 900).Floating(),
        Friend("bear", 740, Pose.Point, 1.35f, -420),
        Pic("🧽", 460, -110, 210).Moves(480, 60, .3f, .7f).Moves(460, -110, 1.1f, .7f),
        Table(-340, -360, 1000, 330),
        Group("slides", -440, -10, 0, 0, Pic("🧽", 0, 20, 260), Friend("mouse", 0, Pose.Cheer, 1, 50).Feels(Feeling.Laughs)).Moves(-100, -10, .3f, 1).Moves(-440, -10, 1.5f, 1),
        Pic("🫧", 250, 280, 190));

    static Node WhereTheyBelong() => View(Place.LivingRoom, 1.2f, 100, 20,
        Doorway(430, 50, 900, 900, Mood.Day, Pic("autumn tree", 330, 130, 700), Heap(-60, -260, 640), Friend("panda", 170, Pose.Throw, 1, -400, "🍁").Feels(Feeling.Happy)),
        Drawers(-330, -110, 560, ("🧦", 0, .1f, .3f)),
        Friend("fox", -740, Pose.Throw, 1.1f, -400, "🧦").FacingRight());

    static Node NoPlaceToHide() => View(Place.Room, 1.1f, 0, 20,
        Friend("panda", 230, Pose.Stand, 1.5f, -470).Feels(Feeling.Shy),
        Pic("🧹", 230, -60, 900).Turned(45),
        Friend("mei", -330, Pose.Point, 1.2f, -440).FacingRight().Feels(Feeling.Laughs),
        Friend("pip", -740, Pose.Laugh, 1.1f, -400).FacingRight(),
        Friend("fox", 760, Pose.Laugh, 1.2f, -420)).Bare();
}
