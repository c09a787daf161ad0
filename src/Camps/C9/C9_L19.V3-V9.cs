/*
 * Builds seven scenes about words that begin with "un": cards to drag, talks, tiles, a song and
 * cards to click. Apart from V7, which hands its verses straight to Song, a method writes its
 * content as a table, turns the rows into the arrays of a part, and puts that part into a Scene
 * with its pictures and cards. The arrays belong together by row number or by a name such as "of
 * untidy", so a change in the table has to keep both in step. Nodes kept in a part's fields are
 * placed in its scene as well, and so what the part shows, hides or moves is what the child sees.
 * Nothing plays while the scenes are built; the parts and the small components beside them do that
 * later.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// What the little un has done, and how everything gets better again.
public sealed partial class C9_L19
{
    // One large picture after the other, with two words above it. Its own word makes it go on.
    public Node V3()
    {
        // Cards and slots are made from the same width and height, so a dropped card covers its
        // slot. The cards stand at high, 320; the slots are 20 lower, at 300. A wider card also
        // needs a larger step below: 312 leaves only 12 between two cards of 300.
        const float width = 300, height = 132, high = 320;
        static Node Who(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, Feet, holds);
        (string Asks, string Word, string Other, string Line, Node Now, Node Then)[] words =
        [
            ("Where's the bed? What's this room like?", "untidy", "unhappy,unlucky", "Under the socks there's a bed.",
                Close(Place.Bedroom, [Pic("🛏️", 60, -70, 860), .. Heap(0)]).Bare(),
                Close(Place.Bedroom, [Pic("🛏️", 60, -70, 860), .. Heap(260), Who("fox", -640, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Surprised)]).Bare()),
            ("Somebody has eaten all of Bear's honey. How does Bear feel?", "unhappy", "untidy,unsafe", "Who ate his honey? Oh. He did.",
                View(Place.Forest, Mood.Evening, 1.5f, 200, Who("bear", -60, Pose.Cry, .9f), Pic("🍯", 480, -250, 360).Turned(95)),
                View(Place.Forest, Mood.Evening, 1.8f, 200, Who("bear", 0, Pose.Mouth, 1.15f).Feels(Feeling.Shy), Pic("🍯", 430, -220, 420).Turned(95), Pic("🐝", -900, 100, 260).Moves(-330, 60, .1f, .8f))),
            ("Nine pieces for Bear, and one for Mouse!", "unfair", "unwell,unsafe", "Mouse, take a bigger fork!",
                View(Place.Kitchen, Mood.Day, 1.3f, Who("bear", -190, Pose.Clap, 1.1f), Who("mouse", 520, Pose.Stand, 1.35f).Feels(Feeling.Angry), TableEdge(-190, "#FF9F9F"), NineAndOne(-200, -680, 520, 200)),
                View(Place.Kitchen, Mood.Day, 1.3f, Who("bear", -190, Pose.Shoulders, 1.1f).Feels(Feeling.Surprised), Who("mouse", 520, Pose.Cheer, 1.35f),
                    TableEdge(-190, "#FF9F9F"), NineAndOne(-200, -680, 520, 200), Pic("🍴", 190, 60, 560).Floating().Moves(150, -20, .2f, .6f))),
            ("It's only raining on Fox. Poor Fox!", "unlucky", "unsafe,untidy", "The sun is only one step away, Fox.",
                Close(Place.Garden, Mood.Day, -200, Pic("☀️", -560, 30, 330), Rained(200, Pose.Shoulders, .75f)),
                Close(Place.Garden, Mood.Day, -200, Pic("☀️", -760, 30, 330).Moves(460, 30, .9f, .8f), AsOne(Rained(200, Pose.Walk, .75f)).Moves(-620, 0, .1f, 1.2f))),
            ("Panda is hot, and he's sneezing.", "unwell", "untidy,unsafe", "Soup, tea, and back to bed!",
                Close(Place.Bedroom, Mood.Night, 200, Who("panda", -60, Pose.Sneeze, 1.1f), Table(520, Feet, 420, 190), Pic(Lies("🌡️"), 520, Feet + 220, 300)).Bare(),
                Close(Place.Bedroom, Mood.Night, 200, Who("panda", -60, Pose.SleepInBed, 1.2f), Table(640, Feet, 540, 190), Pic("soup", 540, Feet + 250, 230), Pic("🫖", 760, Feet + 275, 220)).Bare()),
            ("Don't move, Pip! The ladder is broken.", "unsafe", "unfair,unwell", "Come down, please. Slowly!",
                View(Place.Playground, Mood.Evening, 1.3f, Pic("broken-ladder", -140, -110, 620), Friend("pip", -140, Pose.Shoulders, .5f, 150).Feels(Feeling.Scared), Who("grandpa", -560, Pose.Head, .85f)),
                View(Place.Playground, Mood.Evening, 1.3f, Pic("broken-ladder", -140, -110, 620), Friend("pip", -140, Pose.Fly, .9f, 130).Moves(420, -260, .2f, 1), Pic("pillow", 440, -330, 560), Who("grandpa", -560, Pose.Clap, 1))),
            ("The door is locked, but Jun has the key. What can he do?", "unlock", "unpack,untidy", "The door says thank you.",
                View(Place.Street, 1.5f, 200, Stretched("scenery/door", -60, -80, 420, 640), Pic("🔒", -60, -60, 260), Who("jun", -560, Pose.Hold, 1, "🔑")),
                View(Place.Street, 1.5f, 200, Stretched("scenery/open door", -60, -80, 600, 640), Friend("🐈", -60, Pose.Laugh, 1.1f, -390), Pic("💛", 330, 30, 230).Bobs(0, 60, .3f, .8f), Who("jun", -560, Pose.Cheer, 1))),
            ("Mei is home from her holiday. What must she do now?", "unpack", "unlock,unsafe", "And at the bottom: a wet towel.",
                View(Place.Room, Mood.Evening, 1.5f, -200, Pic("open-suitcase", 160, -160, 660), AsOne(Enumerable.Range(0, 3).Select(i => Pic("👗", 40 + i * 120, -60, 230))), Who("mei", -480, Pose.Hold, 1.1f, "👕")),
                View(Place.Room, Mood.Evening, 1.5f, -200, Pic("open-suitcase", 160, -160, 660), Pic("towel", 160, -100, 420).Moves(160, 60, .1f, .6f), Pic("💦", 430, -130, 230).Comes(.6f), Who("mei", -480, Pose.Shrug, 1.1f))),
        ];
        // One row becomes a question, a card and a slot. The answer joins the names of the last
        // two, as in "untidy,of untidy", so the names in dragItems, slotItems and the answers must
        // be spelt alike. Items and nodes come from the same table in the same order, which keeps
        // entry 3 of one list beside entry 3 of the other. The 7 for longest is the length of
        // "unhappy" and "unlucky", the longest words in the table; it goes up if a longer one is
        // added.
        var part = new C9_L19_V3
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. words.Select(w => Ask(w.Asks, $"{w.Word},of {w.Word}"))],
            dragItems = [.. words.Select(w => new Card { _identifier = w.Word })],
            dragItemList = [.. words.Select(w => DragCard(w.Word, width, height, longest: 7))],
            slotItems = [.. words.Select((w, i) => new Card { _identifier = $"of {w.Word}", _description = $"{i}", _rightdescription = w.Line, _rightaudio = Spoken(w.Line) })],
            slotItemList = [.. words.Select(w => Group($"of {w.Word}", -540, high - 20, width, height, new Shape { Color = "#FFE9A8", Radius = 36, Border = 8, BorderColor = Color.Yellow }))],
        };
        // The slot is a child of its picture, so it comes and goes with it, and only the slot of
        // the present question can be seen. "whole" holds the second picture and is given the
        // first one, in whose stead it stands. The un flies in to -820: the slot's left edge is at
        // -540 - 150 = -690, and with a size of 230 the un ends at -705, just beside the word.
        Node[] pictures = [.. words.Select((w, i) => Group("picture", 0, 0, 0, 0, w.Now,
            Later("whole", AsOne(new Instead { of = w.Now }, w.Then, Pic(Un, 1100, 500, 230).Moves(-820, high - 10, 0, .6f).Wobbles(16, .8f).Wobbles(16, 1.6f))),
            part.slotItemList[i]))];
        // The eight cards get the same home at first. Which of them are seen, and how far apart,
        // is settled by the second AFewAtATime below.
        Node[] cards = [.. part.dragItemList.Select(card => Home(card, 0, high))];
        // A word's place in this list is also the number of its card in dragItemList, and the
        // lists of cards to show are written in these numbers.
        string[] order = [.. words.Select(w => w.Word)];
        // The pictures are shown one for each question, "0" to "7". For the cards, the word and
        // its two others are turned into numbers: the first question draws on untidy 0, unhappy 1
        // and unlucky 3. The others are split at a bare comma, so a space after it, or a word that
        // isn't in the table, would give -1 and point to no card. From 150 in steps of 312 the
        // three places are 150, 462 and 774.
        return On(Place.Bedroom, Scene(part,
            new AFewAtATime { things = pictures, now = [.. order.Select((_, i) => $"{i}")] },
            new AFewAtATime { things = cards, now = [.. words.Select((w, i) => string.Join(',', Among(w.Word, i, w.Other.Split(',')).Select(word => Array.IndexOf(order, word))))], from = 150, step = 312 },
            AsOne(pictures),
            AsOne(cards)));

        // With one of them lifted.
        static IEnumerable<Node> Heap(float up) => new (float X, float Y, float Size, float Turn)[] { (-420, -290, 260, 70), (-230, -60, 300, -30), (60, -10, 330, 20), (300, -100, 280, 110), (500, -300, 260, -70), (90, -290, 300, 160), (-650, -330, 230, 10), (720, -320, 260, 100) }
            .Select((one, i) => Pic(Washing(i), one.X, one.Y, one.Size).Turned(one.Turn)).Select((sock, i) => up > 0 && i is 1 or 2 ? sock.Moves(sock.Position.X, sock.Position.Y + up, .1f, .5f) : sock);
    }

    // Feet stand above the words.
    const float High = -90;

    /// <summary>
    /// Puts a group that is 1.1 times as large on the ground. Feet drawn at High, -90, come to 1.1
    /// * -90 = -99 inside the group, and the group is lifted by the same 99 above Ground, so the
    /// two cancel out. Whoever is placed with another height than High stands above or below the
    /// ground. Sideways, 0 lands at -190 and 460 at -190 + 506 = 316.
    /// </summary>
    static Node Up(Place place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 60, Group("there", -190, Ground - 1.1f * High, 0, 0, with).Sized(1.1f));

    /// <summary>
    /// A row is one visit: a sound, who speaks, the lines and the page. The sound may be a voice
    /// too, as with Panda's sneeze.
    /// </summary>
    public Node V4()
    {
        (Clip Sound, string Who, string[] Lines, Node Page)[] doors =
        [
            ("fx:ding", "fox", ["Let me in!", "It's raining, but only on me."], AtTheDoor(Rained(-330, Pose.Beckon, 1))),
            ("fx:click", "jun", ["I can't unlock the door.", "This is the key to the piggy bank."],
                AtTheDoor(Pic("🔒", 330, -60, 230), Friend("jun", -160, Pose.Hold, 1.3f, -400, "🔑").Feels(Feeling.Worried), Pic("piggy-bank", -640, -210, 430))),
            ("fx:tap", "mei", ["Wait, I'm unpacking!", "And the stairs are so untidy."],
                View(Place.LivingRoom, 1.3f, 0, 60, Pic("stairs", 380, 20, 1000), Pic("👗", 130, -170, 230), Pic("🧦", 400, 0, 230), Pic("🧢", 640, 200, 230), Friend("mei", -480, Pose.Carry, 1.35f, -400, "open-suitcase"))),
            ("fx:bounce", "mei", ["Ouch!", "Who left a banana skin here?"],
                View(Place.LivingRoom, Mood.Day, 1.4f, Friend("mei", -200, Pose.Fall, 1.3f, -400), Friend("🐵", 560, Pose.Eat, 1.4f, -420, "🍌").Feels(Feeling.Shy))),
            (Spoken("Achoo!", "panda"), "panda", ["Can you all be quieter, please?", "I'm unwell, and I'm on page two."],
                View(Place.Bedroom, 1.4f, 0, 60, Friend("panda", 60, Pose.Read, 1.45f, -420).OnFace(Pic("🌡️", 0, 0, 0), .3f, .34f), Pic("soup", -560, -230, 360)).Bare()),
            ("fx:click", "fox", ["Thank you!", "Oh no! That unkind cloud came in, too."],
                View(Place.LivingRoom, 1.3f, 0, 60, Rained(60, Pose.Shrug, .95f, at: 2), Friend("mei", -560, Pose.Laugh, 1.3f, -400))),
        ];
        // PlayTalk takes the clips by their place: clipList[0] is heard first, with the first line
        // already written, and clipList[1] carries the lines. That's why the lines are joined with
        // a space and spoken as one clip. With fewer than two clips a talk would be reported by
        // Lacks, and PlayTalk would fail on the missing one.
        var part = new C9_L19_V4
        {
            talks = [.. doors.Select(d => new TalkModel { contentList = d.Lines, clipList = [d.Sound, Spoken(string.Join(' ', d.Lines), d.Who)] })],
        };
        // The pages stand in the order of the talks, 0 to 5. "EndFrame" belongs to no talk, so it
        // comes after them, where it doesn't move their numbers.
        return Scene(part, [.. doors.Select(d => d.Page), Later("EndFrame", View(Place.LivingRoom, 1.3f, 0, 60,
            Friend("fox", -200, Pose.Shelter, .95f, -400), Friend("mei", -640, Pose.Laugh, 1.2f, -400), Pic("🌧️", -200, 400, 330), Friend("panda", 400, Pose.Sneeze, 1.15f, -400)))]);
    }

    /// <summary>
    /// Before is the text in front of the gap, and Words are the tiles offered for it. Page is seen
    /// while the child chooses, Helped once the word is right. Then is only heard, at the end of
    /// the whole sentence, and Hint is the answer to a wrong word.
    /// </summary>
    public Node V5()
    {
        (string Before, string[] Words, Node Page, Node Helped, string Then, string Hint)[] asked =
        [
            ("Panda has a thermometer. He's", ["unlock", "unwell", "untidy"],
                Up(Place.Hospital, Friend("panda", 0, Pose.Stand, .95f, High).Feels(Feeling.Tired).OnFace(Pic("🌡️", 0, 0, 0), .3f, .34f)),
                Up(Place.Hospital, Friend("panda", -60, Pose.Hold, .9f, High, "soup").Feels(Feeling.Happy), Pic("💐", 460, 60, 330).Comes(.4f)), "Get well soon, Panda!", "No, look at the thermometer."),
            ("This ladder has a broken step. It's", ["unsafe", "unhappy", "unkind"],
                Up(Place.Garden, Pic(Unsafe, 160, 200, 620), Friend("grandpa", -380, Pose.PointUp, .85f, High)),
                Up(Place.Garden, Pic("stairs", 260, 170, 620), Friend("grandpa", -480, Pose.Walk, .85f, High).Moves(-260, High, 0, 2)), "Right. Take the stairs!", "No, but think of your bones."),
            ("There's sand on the floor when Mei", ["unlocks", "unties", "unpacks"],
                Up(Place.Bedroom, Pic("open-suitcase", 260, 70, 480), Friend("mei", -380, Pose.Hold, .9f, High, "🐚"), Pic("sand", -40, -40, 300), Pic("🦀", 300, 190, 200)).Bare(),
                Up(Place.Bedroom, Pic("open-suitcase", 260, 70, 480), Friend("mei", -380, Pose.Jump, .9f, High).Feels(Feeling.Surprised), Pic("sand", -40, -40, 300).Grows(1.4f, .2f),
                    Pic("🧦", 240, 200, 230).Moves(0, 380, 0, .7f), Pic("🐚", 240, 200, 230).Moves(300, 420, .3f, .7f),
                    Pic("🦀", 320, 200, 260).Moves(-380, 470, .6f, .7f)).Bare(),
                "Socks, shells and one crab!", "No, it's open already."),
            ("Zarir laughed at Mouse. That was", ["unkind", "unlucky", "unpacked"],
                Up(Place.Street, Friend("mouse", -200, Pose.Cry, 1.3f, High, wears: "👒"), Friend("zarir", 330, Pose.Laugh, .85f, High)),
                Up(Place.Street, Together("zarir", Pose.Hug, "mouse", 0, .95f, High)), "And then he said sorry.", "No. Would you like that?"),
            ("Fox missed his bus again. He's", ["unwell", "unfair", "unlucky"],
                Up(Place.Street, Pic("🚌", 110, 110, 460).Moves(1300, 120, 1, 3), Rained(-330, Pose.Shout, .68f, High)),
                Up(Place.Street, Friend("fox", -420, Pose.Cheer, .85f, High), Pic("🚌", 1400, 120, 560).Moves(260, 120, 0, 1.4f), Pic(Un, 260, 420, 200).Comes(1.4f)), "Here's another bus, Fox!", "No, he has no fever."),
        ];
        // Below the sentence the hints are written.
        const float y = .18f, height = .092f;
        // Page and Helped are both put through this book, so they get the same frame and the
        // second fits over the first.
        var book = SentenceBook.Subtitled;
        // For each row, the place of the right word in its Words, counted from 0: unwell, unsafe,
        // unpacks, unkind, unlucky. Whoever changes the order of the words, or adds a row, must
        // change this too; a row without a number here stops the scene from being built.
        int[] right = [1, 0, 2, 0, 2];
        // isGapAfter is true for each sentence here, so ShowSentence uses stateText1, s_drop1 and
        // "Drop1". The other three are made all the same, because Clear empties both texts and
        // ShowSentence switches both sets, without asking if they are there. When a word is right,
        // the child "right" of the page is shown, yesClip is heard, and then sound: "Panda has a
        // thermometer. He's unwell. Get well soon, Panda!" The full stop after the word is added
        // here, so Words are written without one. In Helped the un starts where it wobbled on
        // Page, and flies off from there.
        var part = new C9_L19_V5
        {
            yesClip = Spoken("Unbelievable!"),
            data = [.. asked.Select((a, i) => new C9_L19_V5_Data
            {
                s_obj = Later(Group("page", 0, 0, World.Width, World.Height, book.Picture(a.Page.With(Pic(Un, -790, 280, 180).Wobbles(14, .4f).Wobbles(14, 1.4f))),
                    Later(Named("right", book.Picture(a.Helped.With(Pic(Un, -790, 280, 180).Moves(-1400, 800, .3f, 1.2f))))), book.Paper())),
                txt = a.Before,
                s_words = a.Words,
                drag_num = right[i],
                isGapAfter = true,
                right_answer = "Unbelievable!",
                wrong_answer = a.Hint,
                wrong_sound = Spoken(a.Hint),
                sound = Spoken($"{a.Before} {a.Words[right[i]]}. {a.Then}"),
            })],
            m_Input = Fraction(WordsAside(new C9_L19_V5_Idx()), .815f, .25f, .99f, .86f),
            s_parent = new Node("words").Fill(),
            stateText = Later(Fraction(Text("", 62, 0, 0, 0, weight: 800), .5f, y - height / 2, .95f, y + height / 2)),
            stateText1 = Fraction(Text("", 64, 0, 0, 0, align: Align.Right, weight: 800), .06f, y - height / 2, .62f, y + height / 2),
            s_drop = Later(Takes(.28f)),
            s_drop1 = Takes(.64f),
        };
        // "Drop" and "Drop1" must keep these names, since ShowSentence and GapName look for them
        // by name. Each stands at the same fraction as the place that takes its drops, .28 and
        // .64; if one is moved, the other has to go with it.
        return On(Place.Hospital, Scene(part,
        [
            part.s_parent,
            part.stateText,
            part.stateText1,
            Later(GapAt("Drop", .28f)),
            GapAt("Drop1", .64f),
            part.s_drop,
            part.s_drop1,
            part.m_Input,
            .. part.data.Select(d => d.s_obj),
        ]));

        // Only draws the frame of the gap. It isn't touchable, so the larger place made by Takes,
        // which carries the slot, gets the drop. For "Drop1" the frame goes from .64 to .85 across
        // and from .134 to .226 in height, while Takes reaches from .63 to .86 and from .09 to
        // .27. The text before it ends at .62.
        static Node GapAt(string name, float x) => Fraction(
            Group(name, 0, 0, 0, 0, new Shape { Color = Color.Clear, Radius = 30, Border = 8, BorderColor = Color.Yellow, Touchable = false }),
            x, y - height / 2, x + .21f, y + height / 2);

        // A little more than what can be seen.
        static Node Takes(float x) => Fraction(
            Group("takes", 0, 0, 0, 0, new Shape { Color = Color.Clear }, new C9_L19_V5_Drag_Slot()),
            x - .01f, y - .09f, x + .22f, y + .09f);
    }

    // The un is asleep: one room after the other gets what it needs.
    public Node V6()
    {
        (string Line, string Thing, Sprite Picture, Place Where, Node Before, Node After)[] asked =
        [
            ("The room is untidy. What can Mum sweep with?", "broom", "🧹", Place.LivingRoom,
                // On the sofa, in a heap on the floor, and on Mum.
                AsOne([Friend("mum", -160, Pose.Head, .8f, High).Feels(Feeling.Worried),
                    .. new[] { (-760, 80, 70), (-600, 50, -40), (250, -10, 160), (400, -20, -110), (550, -10, 30), (320, 80, 100), (470, 90, -30), (390, 170, 60), (-150, 400, 10) }.Select((s, i) => Pic(Washing(i), s.Item1, s.Item2, 230).Turned(s.Item3))]),
                AsOne(Friend("mum", -100, Pose.Sweep, .95f, High), Pic("🧺", 460, 30, 330), Pic("✨", 460, 300, 230))),
            ("Bear is unhappy. He wants something cold and sweet.", "ice cream", "🍦", Place.Forest,
                AsOne(Friend("bear", 0, Pose.Hold, .95f, High, "🥦").Feels(Feeling.Cries), Friend("rabbit", -500, Pose.Eat, .85f, High, "🥦")),
                AsOne(Friend("rabbit", -500, Pose.Eat, .85f, High, "🥦"), Friend("bear", 0, Pose.Hold, .95f, High, "🍦").Feels(Feeling.Yummy),
                    Pic("🐝", 330, 330, 190).Moves(-330, 380, .1f, 2))),
            ("Panda is unwell. What is hot and good for him?", "soup", "soup", Place.Bedroom,
                AsOne(Friend("panda", 0, Pose.SleepInBed, 1, High)), AsOne(Friend("panda", 0, Pose.Hold, .95f, High, "soup").Feels(Feeling.Happy), Pic("❤️", 260, 380, 170).Comes(.4f))),
            ("That's unfair! What can we put Mouse's pieces on?", "plate", "plate", Place.Kitchen,
                AsOne(Friend("bear", -430, Pose.Stand, .9f, High).Feels(Feeling.Happy), Friend("mouse", 560, Pose.Shoulders, 1.2f, High).Feels(Feeling.Angry), TableEdge(40, "#FF9F9F"), NineAndOne(60, -290, 480, 150)),
                AsOne(Friend("bear", -330, Pose.Eat, .9f, High, "🍰"), Friend("mouse", 330, Pose.Eat, 1.25f, High, "🍰"))),
            ("Poor unlucky Fox! What can he dry his face with?", "towel", "towel", Place.Zoo,
                AsOne(Friend("🐘", -460, Pose.Cheer, 1.3f, High), Friend("fox", 160, Pose.Shoulders, .85f, High).Feels(Feeling.Sad), Pic("💦", -110, 390, 230),
                    Pic("💦", 130, 420, 280).Wobbles(14, .3f)),
                AsOne(Friend("🐘", -460, Pose.Stand, 1.3f, High), Friend("fox", 160, Pose.Hold, .85f, High, "towel").Feels(Feeling.Happy), Pic("🌈", 640, 190, 460))),
        ];
        // What helps, and more things that are like it.
        (string Thing, Sprite Picture)[] basket = [.. asked.Select(a => (a.Thing, a.Picture)), ("bucket", "🪣"), ("honey", "🍯"), ("knife", "🔪"), ("umbrella", "☂️"), ("juice", "🧃"), ("spoon", "🥄")];
        // Two lines and, below, two clips in the same order, each spoken in a mood of its own.
        string[] lead = ["The un is asleep.", "Quick, let's put everything right!"];
        // The answer names a thing and its room, as in "broom,room for broom". The basket begins
        // with the five things that are asked for, so things 0 to 4 have the number of their
        // question, and 5 to 10 are the ones that only look likely. Slots aren't given here; the
        // rooms are handed over by PlacesFor once they are built.
        var part = new BasketHoldingPart
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            contentList = lead,
            clipList = [Spoken(lead[0], "pip friendly"), Spoken(lead[1], "pip happy")],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Thing},room for {a.Thing}"))],
            dragItems = [.. basket.Select(b => new Card { _identifier = b.Thing, _sprite = b.Picture })],
            dragItemList = [.. basket.Select(b => DragCard(b.Thing, 230, 230, b.Picture))],
        };
        // From the middle of one card to the middle of the next. The cards are 230 wide, so 100
        // stays free between them, and starting at -step the three stand at -330, 0 and 330, even
        // on both sides.
        const float step = 330;
        // A room is as large as the world and has a clear shape of that size, so a thing may be
        // dropped anywhere in the picture and not just on somebody in it. Its name is the second
        // half of the answer and must stay the same as there. "right1" is there by name, but has
        // nothing in it to see.
        Node[] rooms = [.. asked.Select(a =>
        {
            // Kept in a variable because it is needed twice: as a child of the room, and by
            // Follows, which has to know the picture that "right" comes after.
            var before = Named("waits", AsOne(a.Before));
            return Later(Group($"room for {a.Thing}", 0, 0, World.Width, World.Height,
                new Shape { Color = Color.Clear },
                Landscape(new(a.Where), 1.3f, 0, 190),
                before,
                Later("right", AsOne(new Follows { before = before }, a.After)),
                Later("right1", AsOne())));
        })], cards = [.. part.dragItemList.Select(card => Home(card, -step, -240))];
        // Has to come after both the part and the rooms are made, and the rooms must be in the
        // order of the questions.
        PlacesFor(part, rooms);
        // The numbers are places in the basket, and each entry must hold the number of its own
        // question, or the right thing can't be chosen. "5,0,4" offers bucket, broom and towel for
        // question 0; "3,7,10" offers plate, knife and spoon for question 3. New things belong at
        // the end of the basket, since one put in between would shift these numbers.
        return On(Place.LivingRoom, Scene(part,
            new AFewAtATime { things = rooms, now = ["0", "1", "2", "3", "4"] },
            new AFewAtATime { things = cards, now = ["5,0,4", "2,6,1", "9,6,2", "3,7,10", "8,5,4"], from = -step, step = step },
            AsOne(rooms),
            AsOne(cards),
            // On its pillow, until somebody says its name.
            Pic("pillow", 800, -250, 260), Pic(Un, 800, -190, 190), Pic("💤", 890, -70, 120)));
    }

    /// <summary>
    /// Each line of the song has its own picture. Where the un moves several times, a move begins
    /// only after the one before has ended: in the last verse .3 + .5 is .8 and the next starts at
    /// .9, and so on up to 2.1. Longer moves need later starts.
    /// </summary>
    public Node V7() => Song("mouse",
        ("Un, un, un, I fly around!",
            View(Place.Meadow, 1.3f, 0, 60, Friend("bear", -600, Pose.PointUp, 1.25f, -420), Friend("pip", 620, Pose.Jump, 1.4f, -420), Pic(Un, -300, 60, 620).Moves(200, 200, .2f, 1.2f).Moves(0, 60, 1.6f, 1))),
        ("Tidy socks fall on the ground!",
            View(Place.Party, 1.3f, 0, 60, [Friend("mum", -330, Pose.Head, 1.35f, -420), Friend("fox", 480, Pose.Dance, 1.2f, -420), Pic("🧦", 480, 700, 230).Moves(480, 310, .8f, .4f), .. Socks(.2f)])),
        ("Put me on lock, and the door says hello!",
            AtTheDoor(Pic("🙂", 330, 60, 330).Comes(1), Pic("👋🏻", 560, -30, 200).Comes(1.3f).Wobbles(20, 1.5f), Friend("jun", -420, Pose.Wave, 1.35f, -420), Pic(Un, 30, 330, 260).Moves(100, 330, .2f, 1))),
        ("Put me on happy? No, no, no!",
            View(Place.Theatre, 1.4f, 0, 60,
                Friend("bear", -330, Pose.Refuse, 1.45f, -500), Friend("mouse", 720, Pose.Refuse, 1.5f, -440),
                Pic(Un, 700, 300, 400).Moves(200, 200, .3f, .5f).Moves(420, 330, .9f, .5f).Moves(200, 200, 1.5f, .5f).Moves(420, 330, 2.1f, .5f))));

    // Before each painted cloth two are seen, large, with two words beside them.
    public Node V8()
    {
        (string Line, string Word, string Other, Place Where, Mood Hour, string Then)[] shows =
        [
            ("One cloud, and it's always over him!", "lucky", "well", Place.Garden, Mood.Day, "Unlucky Fox! But his flowers are growing."),
            ("Where's the floor?", "tidy", "lucky", Place.Bedroom, Mood.Evening, "<by=fox>An untidy room! I found a sandwich."),
            ("His face is green, and he wants his bed.", "well", "safe", Place.Hospital, Mood.Day, "Poor Panda! He's unwell. A … a … achoo!"),
            ("Don't go up there!", "safe", "tidy", Place.Playground, Mood.Evening, "An unsafe ladder! Grandpa is mending it."),
        ];
        // Everybody is placed around the middle of a box of this size.
        static Node Actor(string name, Node waits, params Node[] plays) => Playing(name, 0, -90, 600, 620, waits, plays);
        // One for each show, in the same order, since they are picked by number below. The name is
        // the last third of the answer. The x given by Actor doesn't last: SetsTheStage puts the
        // actor at -60 or 600 when its page comes, at the same height of -90. Grandpa's broken
        // ladder leaves at 1.6, just when the whole one comes at the same place and size, so it
        // looks mended. The boards with the whole words are added to "right", and stay hidden
        // until OnCardClick shows it.
        Node[] actors =
        [
            Actor("picture of lucky", Rained(0, Pose.Shoulders, .8f), [Rained(0, Pose.Cheer, .8f), .. SideBySide(4, 150).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", x, -310, 230).Comes(.3f + i * .25f))]),
            Actor("picture of tidy", Mess(), Mess(), Pic("🥪", 0, -200, 360).Moves(0, 170, .3f, .6f)),
            Actor("picture of well", Friend("panda", 0, Pose.Stand, 1.05f, Feet).Feels(Feeling.Sick), Friend("panda", 0, Pose.Sneeze, 1.05f, Feet), Pic("tissue", -220, -80, 260).Moves(300, 60, .5f, .7f)),
            Actor("picture of safe", Pic("broken-ladder", 0, -100, 640), Pic("broken-ladder", 0, -100, 640).Leaves(1.6f), Pic("ladder #D9A06B", 0, -100, 640).Comes(1.6f), Friend("grandpa", 190, Pose.Hold, .95f, Feet, "🔨")),
        ];
        // The whole word stands above what it means.
        foreach (var (actor, show) in actors.Zip(shows)) actor["right"].Add(Board($"un{show.Word}", 0, 470));
        // StartIntro starts the one clip and, without waiting for it, shows each line for 3.5
        // seconds. With two lines the first question comes after 7 seconds, however long the clip
        // is, so more words here may need more lines.
        string[] intro = ["Here comes the un show!", "First \"un\", then a word, then a picture!"];
        // Made at 0, 0 and set down by SetsTheStage at heights -10 and -200. These are 190 apart,
        // which leaves 20 between two cards of 170.
        Node[] words = [.. shows.Select(s => WordCard(s.Word, 400, 170, 0, 0))];
        // cards and cardTransList are matched by place: the un is 0, the words are 1 to 4 and the
        // pictures 5 to 8. An answer such as "un,lucky,picture of lucky" must be clicked in that
        // order, because OnCardClick compares a card only with the piece whose turn it is. Lacks
        // wants exactly three pieces, so no word may have a comma. The un is part of each answer,
        // and NextQuestion makes its card ready again. The sparkle begins at rest, and the star it
        // has then is the one that Sparkle(false) brings back.
        var part = new C9_L19_V8
        {
            introTextList = intro,
            introAudioClip = Spoken(string.Join(' ', intro), "pip happy"),
            problems = [.. shows.Select(s => Ask(s.Line, $"un,{s.Word},picture of {s.Word}"))],
            Answer = [.. shows.Select(s => s.Then)],
            answerAudio = Spoken(shows.Select(s => s.Then)),
            cards = [new() { _identifier = "un" }, .. shows.Select(s => new Card { _identifier = s.Word }), .. actors.Select(a => new Card { _identifier = a.Name })],
            cardTransList = [Playing("un", Un, -690, 250, 330, un => un.Wobbles(16, 0).Wobbles(16, .5f)), .. words, .. actors],
            sparkle = Pic("⭐", 870, 460, 130, new AnimateSpriteList { isAuto = false, isStop = true, anim_interval = .12f, charSprites = ["🌟", "✨", "⭐"] }),
        };
        // The pages must be the first children: NextQuestion shows one of the first
        // problems.Length and hides the rest of them. The sparkle and the cards come after, so
        // they are left alone and can serve all four pages.
        return On(Place.Theatre, Scene(part,
        [
            .. shows.Select((show, i) =>
            {
                // The right show and the one that goes with it, as places in shows. For i = 0 that
                // is lucky 0 and well 2. Other must be the Word of a show; otherwise FindIndex
                // gives -1 and the next lookup fails.
                int[] two = [i, Array.FindIndex(shows, other => other.Word == show.Other)];
                // two[0] is the upper word and two[1] the lower; two[i / 2] is the picture on the
                // left. Turning the pair round for odd i gives each mixture once: for 0 the right
                // word is above and its picture left, for 1 below and right, for 2 above and
                // right, for 3 below and left. This works for four shows only, as i / 2 would be 2
                // for a fifth, and the pair has no such place.
                if (i % 2 == 1) Array.Reverse(two);
                // The right word is now the upper one and now the lower one, and so it is with the pictures.
                var (here, there) = (shows[two[i / 2]], shows[two[1 - i / 2]]);
                // Each of the two is at home in its own half.
                var page = View(here.Where, here.Hour, 1.4f, i * 130 - 200, 50, Group("half", 615, 0, 690, World.Height, new Mask(), Landscape(new(there.Where, there.Hour), 1.3f, 0, 50)), Box(270, 0, 18, 1100, 0, Color.White), new SetsTheStage
                {
                    all = [.. words, .. actors],
                    now = [words[two[0]], words[two[1]], actors[two[i / 2]], actors[two[1 - i / 2]]],
                    places = [new(-690, -10), new(-690, -200), new(-60, -90), new(600, -90)],
                });
                return Shown(i, page.Bare());
            }),
            part.sparkle,
            AsOne(new WaitsForAll { Cards = part.cardTransList }),
            .. part.cardTransList,
        ]));

        // The first page can be seen from the start, because the intro runs before NextQuestion
        // has chosen a page. A click then does nothing, since canClick is still false.
        static Node Shown(int i, Node page) => i == 0 ? page : Later(page);

        // Built anew by each call, as the untidy room is needed twice: while the picture waits and
        // again when it plays, there with a sandwich rising out of it.
        static Node Mess() => AsOne(Pic("🛏️", 0, -150, 600), Pic(Washing(0), -190, -310, 260), Pic(Washing(1), 70, -320, 270), Pic("🧸", 10, 10, 240), Pic(Washing(3), 190, -140, 250), Pic(Washing(4), -170, -60, 220));
    }

    /// <summary>
    /// Told is the question; Before and After stand on both sides of the gap, and Then is the whole
    /// sentence once it is filled. On puts the un into the second picture of a row, except in
    /// Place.Garden: there the last row has its own un, which flies away. So another row set in the
    /// garden would go without one. On also picks the time of day by the place.
    /// </summary>
    public Node V9()
    {
        // Where people stand in this scene. The box with the sentence reaches up to -290 + 64 =
        // -226, so feet at -200 stay just above it.
        const float feet = -200;
        // One upon the other, and the kite hangs on the wall.
        static Node Toys() => AsOne(new (Sprite Toy, float X, float Y, float Size, float Turn)[]
        {
            ("🪁", -700, 330, 260, 60), ("👕", -640, -90, 270, 120), ("🚂", -460, -60, 290, 180), ("🧩", -330, -150, 190, 30), ("🧸", -200, -60, 320, 150), ("🧦", -60, 110, 200, -70), ("⚽", 40, -110, 220, 0), ("👖", 200, -80, 270, -100), ("🎈", 330, 270, 230, 20),
        }.Select(t => Pic(t.Toy, t.X, t.Y, t.Size).Turned(t.Turn)));
        // A function and not a variable, because the suitcase is in both pictures of its row and
        // each needs its own. The dresses lie at 90, 174 and 258, around the middle of the
        // suitcase.
        static Node Suitcase() => AsOne(Pic("open-suitcase", 170, -30, 460), AsOne(Enumerable.Range(0, 3).Select(i => Pic("👗", 90 + i * 84, 40, 165))));
        // Also needed in both pictures. In the second it is listed after the three friends, who
        // stand at -720, -530 and -340, so it hides them in part; its middle is that of the second
        // friend.
        static Node Sofa() => Pic("🛋️", -530, 60, 680).Floating();
        // The little un comes with every word, but for the last one.
        static Node On(Place place, Node before, params Node[] after) => View(
            new(place, place switch { Place.Street or Place.Garden => Mood.Evening, Place.Kitchen => Mood.Night, _ => Mood.Day }), 1.3f, 0, 130,
            Until(before, place == Place.Garden ? after : [.. after, Pic(Un, 900, 460, 230).Moves(250, 380, .1f, .6f).Wobbles(20, .9f)]));
        (string Told, string Before, string After, string Answer, string Others, Node Page, string Then)[] asked =
        [
            ("His mouth goes down, and his eyes are wet.", "He's", "", "unhappy", "untidy, unkind, unsafe",
                On(Place.Room, Friend("bear", -260, Pose.Cry, 1.1f, feet), Together("bear", Pose.Hug, "pip", -260, 1.1f, feet)), "He's unhappy. A hug helps."),
            ("You turn the key to the left.", "You", "the door.", "unlock", "unpack, unlucky, unkind",
                On(Place.Street, AsOne(Stretched("scenery/door", -60, 130, 420, 660), Pic("🔒", -60, 130, 230), Friend("jun", -560, Pose.Hold, 1, feet, "🔑")),
                    Stretched("scenery/open door", -60, 130, 560, 660), Friend("mouse", -20, Pose.Wave, 1.1f, feet), Friend("jun", -560, Pose.Cheer, 1, feet)), "You unlock the door. Come in!"),
            ("Mei's room looks like a box of toys after a storm.", "It's", "", "untidy", "unkind, unlucky, unwell",
                On(Place.Bedroom, Toys(), Toys(), Friend("mei", -260, Pose.Lie, 1, 70).Feels(Feeling.Happy)).Bare(), "It's untidy, and very soft."),
            ("The suitcase is open, but all the clothes are still in it.", "Who wants to", "the suitcase?", "unpack", "unlock, unlucky, unwell",
                On(Place.Room, AsOne(Sofa(), Friend("mei", -330, Pose.Think, 1, feet), Suitcase()),
                    AsOne(new[] { "fox", "mei", "pip" }.Select((who, i) => Friend(who, i * 190 - 720, Pose.Stand, .78f, feet + 50).Floating())), Sofa(),
                    Suitcase().Trembles()).Bare(),
                "Who wants to unpack the suitcase? Nobody!"),
            ("His head is hot, and he doesn't want any cake.", "He's", "", "unwell", "unsafe, unkind, untidy",
                On(Place.Kitchen, AsOne(Friend("panda", -420, Pose.Head, 1, feet).Feels(Feeling.Sick), Pic("🎂", 130, 0, 430)), Friend("panda", -330, Pose.SleepInBed, .95f, feet), Pic("🎂", 260, 0, 430)), "He's unwell. The cake can wait."),
            ("Nine sweets for one child, and none for the other.", "That's", "", "unfair", "unsafe, untidy, unwell",
                On(Place.SchoolYard, AsOne(
                    [
                        Friend("jun", -600, Pose.Cheer, 1, feet), Friend("pip", 220, Pose.Shoulders, 1.15f, feet).Feels(Feeling.Sad), Table(-200, feet, 420, 150),
                        .. new[] { 4, 3, 2 }.SelectMany((count, row) => SideBySide(count, 96).Select(x => Pic("🍬", x - 200, feet + 200 + row * 84, 120))),
                    ]),
                    Friend("jun", -480, Pose.Eat, 1, feet, "🍬"), Friend("pip", 60, Pose.Eat, 1.15f, feet, "🍬")), "That's unfair. Share them!"),
            ("The ice goes crack, crack.", "It's", "", "unsafe", "untidy, unkind, unfair",
                On(Place.Snow, AsOne(Oval(-200, -160, 1100, 190, "#DDF3FF", "#A6D8F5"), Friend("rabbit", -200, Pose.Skate, 1.05f, feet + 20), AsOne(new[] { "M -480 6 L -330 -22 L -250 14 L -120 -20 L 0 16 L 130 -18 L 260 14 L 430 -14", "M -250 14 L -200 52", "M 0 16 L 60 56", "M -120 -20 L -160 -58", "M 130 -18 L 190 -56" }.Select(crack => Stroke(crack, 12, "#2F6FA8").At(-200, -160)))),
                    Friend("rabbit", -660, Pose.Jump, 1.05f, feet), Oval(0, -160, 800, 190, "#6FBEF0", "#3F9FE8"),
                    Pic("🐟", 0, -60, 330).Turned(-50).Bobs(0, 50, .1f, .5f), Oval(0, -250, 1000, 130, "#DDF3FF", "#A6D8F5"),
                    Cord("#6FBEF0", 12, new(-560, -160), new(-440, -120), new(-400, -170)), Cord("#6FBEF0", 12, new(400, -170), new(470, -120), new(560, -150))),
                "It's unsafe. Stay on the path!"),
            ("She laughed at his new bow.", "That was", "", "unkind", "untidy, unlucky, unsafe",
                On(Place.Street, AsOne(Friend("mei", -560, Pose.Laugh, 1, feet), Friend("zarir", 60, Pose.Stand, 1, feet, wears: "🎀").Feels(Feeling.Sad)),
                    Friend("mei", -560, Pose.Beg, 1, feet), Friend("zarir", 60, Pose.Cheer, 1, feet, wears: "🎀")),
                "That was unkind. He liked it."),
            ("He never wins, but he's still smiling.", "He's", "", "unlucky", "untidy, unsafe, unkind",
                On(Place.Party, AsOne(Friend("fox", -420, Pose.Shrug, 1, feet), Pic("🎲", 60, -20, 380)), Friend("fox", -420, Pose.Ears, 1, feet).Feels(Feeling.Surprised),
                    Friend("mouse", 60, Pose.Hold, 1.2f, feet, "🏆").Feels(Feeling.Proud)),
                "He's unlucky, but he's still our friend."),
            ("Take the un away from Bear!", "Now he's", "", "happy", "unhappy, unwell, unsafe",
                On(Place.Garden, AsOne(Friend("bear", -200, Pose.Cry, 1.1f, feet), Pic(Un, 130, 360, 330)), Friend("bear", -200, Pose.Dance, 1.1f, feet), Pic(Un, 130, 360, 330).Moves(-900, 700, .2f, 1.4f)), "Now he's happy!"),
        ];
        // The number of a word here is also the number of its card in cardTransList, and
        // WordsOneBelowTheOther is given these numbers.
        string[] order = [.. asked.Select(a => a.Answer)];
        // What is heard has the gap as well: "You turn the key to the left. You … the door." With
        // an empty After a space would be left at the end, which Trim takes away, and the text
        // behind the gap becomes a full stop. No Before has a full stop, so show_refresh puts it
        // whole into _pro and empties _top; "Look. He's" would give "Look" to _top and "He's" to
        // _pro. A Before may have one full stop at most, as only the first two pieces are used.
        // The child "anim" of the splash is looked up by that name.
        var part = new C9_L19_V9
        {
            cards = [.. asked.Select(a => new Card { _identifier = a.Answer, _description = a.Answer, _rightdescription = a.Then, _rightaudio = Spoken(a.Then) })],
            cardTransList = [.. order.Select(word => WordCard(word, 430, 132, 720, 260))],
            // The sentence with the gap is written once, and heard.
            problems = [.. asked.Select(a => new Question { _questionText = a.Told, _questionAudio = Spoken($"{a.Told} {a.Before} … {a.After}".Trim()), _answer = a.Answer })],
            objarray = [.. asked.Select(a => Later(a.Page))],
            txt_pro = [.. asked.Select(a => a.Before)],
            txt_blem = [.. asked.Select(a => a.After == "" ? "." : a.After)],
            topImg = new Node("picture").Fill(),
            splashAnimObj = Later(Group("splash", -200, 200, 0, 0, Later("anim", Pic("✨", 0, 0, 430)))),
        };
        // Comes after the part is made, because topImg is created with it. It is put under
        // "right", which WordsOneBelowTheOther hides again when the question changes.
        foreach (var card in part.cardTransList) card["right"].Add(new TellsOn { pictures = part.topImg });
        // The three texts of the sentence meet at the gap, whose box goes from -85 to 285. The
        // text before is set to the right and ends at -480 + 380 = -100; the one after is set to
        // the left and begins at 620 - 320 = 300. So 15 stays free on both sides, however long the
        // words are. The nodes go into the scene, and the part gets their labels.
        var (top, before, gap, after) = (Text("", 58, 0, 480, 0, 0), Text("", 68, -480, -290, 760, align: Align.Right, weight: 800),
            Text("", 66, 100, -290, 350, color: Color.Green.Darker(.2f), weight: 800), Text("", 68, 620, -290, 640, align: Align.Left, weight: 800));
        (part._top, part._pro, part._proanswer, part._blem) = (top.Get<Label>(), before.Get<Label>(), gap.Get<Label>(), after.Get<Label>());
        // Kit.On is written out because the local On, which builds the pages, hides it here. The
        // words for each question become numbers from order; the others are split at a comma and a
        // space, and a word that isn't in order would give -1 and fail when its card is placed.
        // The cards are moved to heights 310, 160, 10 and so on. A fourth at -140 would end at
        // -206, still above the box with the sentence, but a fifth has no room.
        return WithCounter(Kit.On(Place.Street, Scene(part,
        [
            part.topImg,
            part.splashAnimObj,
            Box(0, -290, 1840, 128, 44, "#FFFDF5", "#FFF0D2"),
            Flat("gap", 100, -290, 370, 112, "#FFE9A8", 30),
            top,
            before,
            gap,
            after,
            .. part.objarray,
            new WordsOneBelowTheOther { Words = part.cardTransList, Now = [.. asked.Select((a, q) => Among(a.Answer, q, a.Others.Split(", ")).Select(word => Array.IndexOf(order, word)).ToArray())] },
            .. part.cardTransList,
        ])), part, View(Place.LivingRoom, 1.3f, 0, 60, Friend("pip", -560, Pose.Laugh, 1.4f, -420), Friend("bear", 0, Pose.Cheer, 1.1f, -420), Friend("mouse", 560, Pose.Cheer, 1.5f, -420), Pic(Un, 0, 430, 260).Wobbles(16, .3f)))
            .Ends("bear", "Stay up there, little un. I like being happy!");
    }
}
