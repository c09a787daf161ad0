/*
 * Builds the scenes of a lesson on h, i, j and k as trees of nodes: a told story, word pages with
 * a quiz, lettered doors, a comic, a song, letter tracing and a closing quiz. Each V method works
 * alone: it makes its nodes and, where something is asked, fills a part whose lists must agree
 * with them in order. King, Built, Door and House make the figures, and Asked ties a view to a
 * range of questions. Later nodes in a list lie in front, and a change is often two nodes, one
 * leaving at the moment the other appears.
 */
namespace Kestova.Camps;

/// <summary>The king looks for his hat: h, i, j and k.</summary>
public sealed partial class C2_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The king's hat", "🎩");

    /// <summary>
    /// The order counts: Theatre, Beach and Hills stand fifth, sixth and eighth, just as V5, V6 and
    /// V8 play there. A new place in the middle would shift the ones after it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Castle,
        Place.Snow,
        Place.Castle,
        Place.Kitchen,
        Place.Theatre,
        Place.Beach,
        Place.Garden,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "mouse", "fox"];

    /// <summary>
    /// These are names of pictures; TheKing is also the name by which King asks Friend for its
    /// figure. NoCrown is passed as something to wear, which is how AtTheGate shows him bareheaded.
    /// Mind the case: Jam is the picture, while jam is a colour.
    /// </summary>
    const string TheHat = "🎩", LittleInsect = "little insect", NoCrown = "nothing on his head", Jam = "jam", TheKey = "🔑", TheKing = "🤴🏻";

    /// <summary>
    /// V2 leans on this list in several ways: it picks questions by index, chooses page and figures
    /// by the text, and shows the text's first letter on a panel. Moving or renaming a word
    /// therefore means changing the index list, the switch and Shows there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("hat", TheHat, "h, h, hat. The king has a hat.", "The king's head is cold. What does he need?"),
        new("house", "🏠", "h, h, house. The mouse has a house.", "Where does the mouse live?"),
        new("insect", LittleInsect, "i, i, insect. It's a little insect.", "It's small, and it can fly. What is it?"),
        new("jam", Jam, "j, j, jam. I like red jam.", "It's red and sweet. What is it?"),
        new("key", TheKey, "k, k, key. I have a key.", "The door is locked! What do we need?"),
        new("king", TheKing, "k, k, king. He is our king.", "Who lives in the castle?"),
    ];

    public override Phrase[] Phrases => ["I have a key.", "Do you have my hat?"];

    /// <summary>
    /// Makes the king through Friend, but with the last two arguments the other way round: here the
    /// first extra picture is what he wears, while in Friend it is what he holds. So King(-610,
    /// pose, 1.35f, -760, "top hat") puts the hat on his head, and a thing for his hand is best
    /// given by name.
    /// </summary>
    static Node King(float x, Pose pose = Pose.Stand, float size = 1.1f, float y = Ground, Sprite? wears = null, Sprite? holds = null)
    {
        var king = Friend(TheKing, x, pose, size, y, holds, wears);
        // The stories give his lines to the speaker "dad", so his figure gets the same voice name.
        // The figure must have an Actor, or this line throws.
        king.Get<Actor>()!.Voice = "dad";
        return king;
    }

    /// <summary>
    /// Drops, splashes and smeared hands take their red from here, so that they match one another
    /// wherever jam is spilt.
    /// </summary>
    static readonly Color jam = "#E83360";

    // A piece of a place whose foot is at y.
    static Node Built(string piece, float x, float y, float size = 1) => Furniture(piece, x, y + 80 * size, size);

    /// <summary>
    /// A door hung at its left edge. It is first built like any other piece, centred on x with its
    /// foot at y, and then swings and pops at the same moment, so the sound can't drift from the
    /// movement.
    /// </summary>
    static Node Door(string piece, float x, float y, float size, float opens)
    {
        // The door has to exist before its width can be read. Position and pivot change together:
        // with the pivot in the lower left corner, the position must be that corner, x less half
        // the width, or the door would jump sideways. The hinge side then stays still while it
        // swings.
        var door = Built(piece, x, y, size);
        (door.Position, door.Pivot) = (new(x - door.Width / 2, y), Vector2.Zero);
        return door.With(new SwingsOpen { At = opens }).Sounds("fx:pop", opens);
    }

    // Its door opens at the given moment, and somebody looks out.
    static Node House(float x, string who, float opens = 600, float size = 1, bool snow = false)
    {
        // The parts are listed from back to front: cottage, roof, the friend, and last the door
        // that hides the friend until it opens. They are placed around the group's own origin on
        // the ground, so 0 is the foot of the house. The default opening time of 600 is so late
        // that the door stays shut in practice, and without snow the roof is just null.
        var house = Group("little house", x, Ground, 0, 0,
            Built("open cottage", 0, -16, 1.25f),
            snow ? Pic("snowy roof", 0, 400 - 16, 800) : null,
            Friend(who, 0, Pose.Wave, who == "fox" ? .46f : .66f, 4).Feels(Feeling.Laughs),
            Door("cottage door", 0, 2, 1.25f, opens));
        // Scaling the whole group at the end keeps friend, roof and door in proportion, so the
        // numbers above hold for size 1 only.
        house.Scale = new(size);
        return house;
    }

    // Somebody hangs on balloons.
    static Node Flying(string who, float x, float y, float size)
    {
        // The middle of the balloons, and it grows with the size so that they clear the friend's
        // head. In V1 the size is 1.35 and y is -420, which gives -420 + 864 = 444.
        var top = y + 640 * size;
        // Each balloon is joined with its own cord, which runs to one point by the raised hand,
        // 135 to the left and 430 up at size 1. The spacing in the rows and the balloons' size
        // don't scale, so another size changes how tightly they sit around the friend. The
        // balloon's index picks its colour, so Strong needs one for each of them. The friend comes
        // last, in front of the cords.
        return AsOne(
        [
            .. InRows(3, 3, 170, 150, x, top).Select((at, i) => AsOne(Cord("#7C8AA8", 6, at, new(x - 135 * size, y + 430 * size)), Balloons.Full(Strong[i], at.X, at.Y, 210))),
            Friend(who, x, Pose.PointUp, size, y).Looks(-8),
        ]).Bobs(0, 30, .6f, .8f).Bobs(0, 30, 2.6f, .8f);
    }

    // One drop after the other.
    static Node[] Drips(float x, float y, float at) =>
    [
        .. new[] { at, at + .8f, at + 1.6f }.Select(t => Oval(x, y, 30, 42, jam).Appears(t).Moves(x, y - 240, t, .4f).Grows(.1f, t + .2f, .2f).Leaves(t + .4f)),
    ];

    /// <summary>
    /// Six pairs of spoken lines and the page to show with them. The times on a page work as sets:
    /// when the chest opens at 3.6, the closed one leaves, the open one appears, and the hat rises
    /// until 4 and then sinks a little. If one of these is changed alone, the chest is there twice
    /// or not at all. Things with a front, like the jam jar, are drawn once behind the king and
    /// once before him, so his hand seems to be inside.
    /// </summary>
    public Node V1() => Story(
        ([("dad", "I'm the king. Do you have my hat?"), ("pip", "No, I don't. Where is it?")],
            // High above the castle.
            Page(Place.Mountains,
                Group("sky", 0, -320, World.Width * 1.5f, World.Height * 1.5f, new Backdrop(Place.Mountains)),
                Friend("mouse", 90, Pose.UseATelescope, 1.05f, -470).FacingRight(),
                King(-550, Pose.Think, 1.25f, -560).Feels(Feeling.Worried).Looks(8).Does(Pose.Cry, 4.6f),
                Built("castle", 0, -680, 1.15f),
                Group("thought", -190, 370, 0, 0,
                    Pill("puff", -170, -130, 46, 40, Color.White),
                    Pill("puff", -130, -95, 74, 62, Color.White),
                    Pill("cloud", 0, 0, 310, 270, Color.White),
                    Pic(TheHat, 0, 0, 220).Leaves(4.6f),
                    Pic("❓", 0, 0, 200).Comes(4.6f)).Comes(.8f),
                Flying("pip", 600, -420, 1.35f))),
        ([("pip", "Is it in the little house?"), ("fox laughs", "No! It's only me in here!")],
            Page(Place.Jungle,
                House(470, "fox", 2.4f, 1.25f),
                King(140, Pose.Knock, .95f, -340).AtIt().FacingRight().Looks(8).Leaves(2.5f),
                King(-30, Pose.Fall, .95f, -340).Feels(Feeling.Surprised).Appears(2.5f),
                Friend("pip", -560, Pose.Point, 1.8f, -660).Looks(8).Does(Pose.Laugh, 2.8f))),
        ([("dad", "Is it in the jam?"), ("pip laughs", "Oh! Now your hand is red!")],
            Page(Place.Park,
            [
                // He reaches into the jar beside him.
                Pic(Jam, 115, -262, 390),
                King(-130, Pose.SitOnTheGround, 1.25f, -260).Looks(8, 6).Feels(Feeling.Happy).Leaves(2),
                King(-130, Pose.Wave, 1.25f, -405).Dressed(hands: jam).Looks(8).Feels(Feeling.Surprised).Feels(Feeling.Shy, 4.6f).Appears(2),
                Pic("jam before the hat", 115, -262, 390),
                Friend("pip", 650, Pose.Knees, 1.35f, -520).Looks(-8, 5).Does(Pose.Mouth, 2.6f),
                .. Drips(112, 100, 2.3f),
            ])),
        // Below the castle.
        ([("fox", "I have a key! What is it for?"), ("dad", "It's for my big box. Open it!")],
            Page(Place.Cave,
                King(-560, Pose.Point, 1, -320).Looks(8).Feels(Feeling.Surprised).Does(Pose.Jump, 3.8f).Feels(Feeling.Laughs, 3.8f),
                Big("chest", -60, -130, 600).Wobbles(6, 3).Leaves(3.6f),
                Big("open chest", -60, -130, 600).Appears(3.6f).Sounds("fx:pop", 3.6f),
                Pic(TheHat, -60, 0, 330).Appears(3.6f).Moves(-60, 400, 3.6f, .4f).Turns(360, 3.6f, .8f).Moves(-60, 300, 4, .3f),
                Friend("fox", 1250, Pose.Hold, 1.7f, -650, holds: TheKey).Walks(560).Feels(Feeling.Proud, 3.8f))),
        ([("pip happy", "h, h, hat! Here is your hat!"), ("mouse", "Shh! A little insect is asleep in it.")],
            Page(Place.River, Mood.Evening,
                King(-590, Pose.Shoulders, 1, -320).Looks(8).Feels(Feeling.Shy).Feels(Feeling.Surprised, 3.2f).Does(Pose.Kneel, 3.4f),
                Friend("pip", 330, Pose.Point, .95f, -235).Looks(-8).Does(Pose.Mouth, 3.4f),
                Big(TheHat, -120, -150, 560).Turns(180, .1f, .4f).Leaves(.5f),
                Big("hat upside down", -120, -170, 620).Appears(.5f),
                Big("sleeping insect", -120, 40, 250).Comes(3.2f),
                Big("💤", 30, 220, 150).Comes(3.6f),
                Friend("mouse", 730, Pose.Clap, 1.7f, -640).Looks(-8).Does(Pose.Whisper, 2.8f))),
        ([("dad", "Good night, little insect. I can wait."), ("pip", "You are a good king!")],
            Page(Place.Bedroom, Mood.Night,
                King(-60, Pose.Whisper, 1, -300).FacingRight().Looks(8, 4).Feels(Feeling.Content).Leaves(4),
                Furniture("bed", 180, -444, 2),
                Pic("hat upside down", 470, 45, 430),
                Pic("sleeping insect", 470, 175, 190),
                Big("💤", 620, 330, 160),
                Friend("pip", -650, Pose.Hold, 1.5f, -620, "🧸").Looks(8).Leaves(4),
                Together("pip", Pose.Hug, TheKing, -500, 1.15f, -440).Appears(4),
                Big("❤️", -180, 330, 150).Comes(4.3f))));

    /// <summary>
    /// Shows each word on its own page, then asks about all of them on one last page. The lines are
    /// told in the same order: the six sentences first, then the six questions in the order of the
    /// list of indices.
    /// </summary>
    public Node V2()
    {
        // With six words this gives 5, which is also the index of the last word's page, just
        // before the page with the questions.
        var part = new C2_L04_V2 { introSectionCount = Words.Length - 1, rightAudio = "fx:right" };
        // Indices into Words, giving hat, key, jam, insect, house, king. The order follows the
        // four places below: questions 0 and 1 at the gate, 2 and 3 at breakfast, 4 in the night
        // and 5 in the morning. A question moved here must have its answer at the place that
        // covers its new position.
        int[] asked = [0, 4, 3, 2, 1, 5];
        // The answers are the words' texts, and the right Spot at each place bears exactly that
        // name. The wrong ones are called something else, such as "jam in the snow", even when
        // they show a picture that is right for another question.
        part.answerList = [.. asked.Select(i => Words[i].Text)];
        // Nobody speaks of herself.
        Tell(part, [.. Words.Select(t => t.Sentence).Concat(asked.Select(i => Words[i].Question)).Select(line => (line.Contains("mouse") ? "pip" : "mouse", line))]);
        // Six word pages and then the page of questions. King has no case of his own: he falls to
        // the default here and in Shows, and so would any new word. The four places share the last
        // page, and the ThereFor node that Asked puts before each one says for which questions its
        // pieces are there.
        return Scene(part,
        [
            .. Words.Select(t => Page(t.Text switch
            {
                "hat" => new(Place.Snow),
                "house" => new(Place.Snow, Mood.Evening),
                "insect" => new(Place.Forest, Mood.Snow),
                "jam" => new(Place.CampSite, Mood.Night | Mood.Snow),
                "key" => new(Place.Castle, Mood.Evening | Mood.Snow),
                _ => new Backdrop(Place.Mountains, Mood.Snow),
            },
            [
                .. Shows(t.Text),
                Panel("letter", -480, 270, 250, 250, Color.White, new Springy(), Text(t.Text[..1], 190, 0, 5, 240, 240, Color.Purple, weight: 800)),
            ])),
            Later(Page(Place.Castle, Mood.Snow, [.. AtTheGate(), .. AtBreakfast(), .. InTheNight(), .. InTheMorning()])),
        ]);
    }

    /// <summary>A place where some of a quiz's questions are asked, and the answers there.</summary>
    static Node[] Asked(int from, int to, Node view, params Node[] answers) => [AsOne(new ThereFor { From = from, To = to, Pieces = [view, .. answers] }), view, .. answers];

    // The penguin has borrowed the hat.
    static Node[] AtTheGate()
    {
        // The four small functions make a new node at every call, because the same figure is
        // needed both in the picture before the answer and in what plays after it. Keeping the
        // numbers in one place lets the one take over from the other without a jump.
        static Node Penguin(Pose pose) => Friend("🐧", 20, pose, .95f, -350);
        static Node Hat() => Pic(TheHat, 2, 146, 310);
        static Node Key() => Pic(TheKey, 330, -250, 250);
        static Node Cold() => King(-480, Pose.Ask, 1.05f, -440, NoCrown).Looks(8);
        // The ranges given to Asked include both ends. In a Spot the first picture is how things
        // stand before, and the rest is what happens then. The hat starts at .1, flies for .6 and
        // is gone at .7, when the bareheaded king leaves and the one in the top hat appears. The
        // key flies until .5, turns until .7 and vanishes at .8, as the gate opens.
        return Asked(0, 1,
            Hour(Place.Castle, Mood.Snow, Built("castle snow", 640, -250, 1.7f)),
            Spot("hat", 20, -60, 330, 600,
                AsOne(Cold(), Penguin(Pose.Stand), Hat()),
                Penguin(Pose.Wave),
                Cold().Leaves(.7f),
                King(-480, Pose.Shoulders, 1.05f, -440, "top hat").Feels(Feeling.Shy).Appears(.7f),
                Hat().Moves(-480, 290, .1f, .6f).Sounds("fx:pop", .7f).Leaves(.7f)),
            Spot("jam in the snow", Jam, -215, -300, 230),
            Spot("insect in the snow", LittleInsect, 860, -310, 190),
            Spot("key", 330, -250, 250, 250,
                Key(),
                AsOne(Built("open gate", 640, -250, 1.7f), Friend("bear", 640, Pose.Hold, .85f, -240, "☕").Feels(Feeling.Happy)).Appears(.8f),
                Key().Moves(600, 20, .1f, .4f).Turns(90, .5f, .2f).Sounds("fx:pop", .8f).Leaves(.8f)));
    }

    // Behind a table, while it snows outside.
    static Node[] AtBreakfast()
    {
        // She is made anew for each pose, always at x -430, which is also where the insect's
        // flight ends.
        static Node Pip(Pose pose, Sprite? holds = null) => Friend("pip", -430, pose, 1.5f, -560, holds).Looks(8);
        static Node Insect() => Pic(LittleInsect, 590, 132, 210);
        // The kitchen's own table is taken away, since it would stand behind her; the plank is
        // listed after her instead and hides her legs. It is repeated in both states of the jam,
        // or she would lose her table when she starts to eat. The insect's two moves join at .4
        // and bring it to her head at .8.
        return Asked(2, 3,
            AsOne(Hour(Place.Kitchen, Mood.Snow)).Bare(Furnishing.Table),
            Spot("jam", 90, -130, 400, 420,
                AsOne(Pip(Pose.Ask), Plank(0, -450, 2000, 300), Pic(Jam, 90, -130, 420)),
                Pip(Pose.Eat, "🍞").Dressed(hands: jam).Feels(Feeling.Yummy), Plank(0, -450, 2000, 300), Pic(Jam, 90, -130, 420).Wobbles(7, .1f)),
            Spot("hat on the table", 590, -170, 420, 360, Pic(TheHat, 590, -120, 420)),
            // It lands on her head.
            Spot("insect", 590, 150, 230, 220, Insect(), Insect().Moves(200, 380, .1f, .3f).Moves(-430, 235, .4f, .4f)));
    }

    static Node[] InTheNight()
    {
        // A single question, so the range starts and ends at 4. The house is given twice with the
        // same place and size: the first keeps its door shut by the default time, the second opens
        // at .2.
        return Asked(4, 4,
            Hour(Place.Mountains, Mood.Night | Mood.Snow),
            Spot("castle", -430, 20, 640, 560, Built("castle snow", -430, -240, 1.15f)),
            Spot("house", 560, -60, 480, 560, House(560, "mouse", size: .82f, snow: true), House(560, "mouse", .2f, .82f, snow: true)),
            Spot("snowman", 70, -190, 260, 320, Pic("⛄", 70, -190, 330)));
    }

    // Three friends stand far from the castle; one of them goes home.
    static Node[] InTheMorning()
    {
        // The last question is number 5; the upper end of 9 simply leaves nothing uncovered after
        // it. When the king is found he is replaced by a smaller one, .5 instead of .88, in the
        // open gate, so he looks far away at the castle.
        return Asked(5, 9,
            Hour(Place.Mountains, Mood.Snow, Built("castle snow", 620, -220, .9f)),
            Spot("bear", -290, Friend("bear", -290, Pose.Wave, 1, -390, wears: "paper-crown")),
            Spot("king", -690, -100, 360, 600,
                King(-690, Pose.Shoulders, .88f, -390).Feels(Feeling.Shy),
                Built("open gate", 620, -220, .9f), King(620, Pose.Hold, .5f, -310, holds: "☕").Feels(Feeling.Content)),
            Spot("penguin", 90, Friend("🐧", 110, Pose.Wave, 1.15f, -380, wears: "paper-crown")));
    }

    // In the snow Mouse does what she tells.
    static Node[] Shows(string thing) => thing switch
    {
        "hat" =>
        [
            King(60, Pose.Skate, 1.05f, -350).Feels(Feeling.Surprised).Wears("top hat", 1.8f).Feels(Feeling.Proud, 1.8f),
            Friend("mouse", 620, Pose.PointUp, 1.9f, -620).Feels(Feeling.Happy).Looks(-8).Does(Pose.Clap, 2.2f),
            Pic(TheHat, 60, 860, 330).Moves(60, 270, 1.2f, .6f).Sounds("fx:pop", 1.8f).Leaves(1.8f),
        ],
        "house" => [House(330, "mouse", 1.3f, 1.1f, snow: true), Friend("pip", -330, Pose.Point, 1.6f, -640).Looks(8).Feels(Feeling.Happy)],
        "insect" =>
        [
            Pic("⛄", 400, -20, 980),
            Pic(LittleInsect, 860, 330, 200).Moves(620, 160, .6f, .8f).Moves(400, 100, 1.5f, .6f),
            Friend("mouse", -330, Pose.Eyes, 1.9f, -620).Looks(8, 3).Feels(Feeling.Surprised, 1.6f),
        ],
        "jam" =>
        [
            Friend("mouse", -200, Pose.Eat, 1.75f, -600, "🍞").Dressed(hands: jam).Feels(Feeling.Yummy),
            Big(Jam, 620, -250, 420),
        ],
        // She takes it out again, and shows it.
        "key" =>
        [
            Group("near the gate", 420, -330, 0, 0,
                Built("castle snow", 0, 0),
                Built("open gate", 0, 0).Appears(1.1f),
                Friend("bear", 0, Pose.Hold, .5f, 6, "🏮").Feels(Feeling.Happy).Appears(1.1f)).Sized(1.9f),
            Friend("mouse", -300, Pose.PointUp, 2.1f, -650).Feels(Feeling.Proud),
            Pic(TheKey, -60, 200, 380).Moves(480, -20, .2f, .3f).Turns(90, .6f, .3f).Sounds("fx:pop", 1.1f).Moves(-60, 200, 1.2f, .4f).Turns(0, 1.2f, .4f).Wobbles(8, 1.7f),
        ],
        _ =>
        [
            Friend("mouse", -330, Pose.Bow, 1.6f, -420),
            AsOne(Pic("🛷", 0, -190, 620), King(0, Pose.SitOnTheGround, .95f, -125).Looks(-8).Feels(Feeling.Shy)).At(1400, 0).Moves(430, 0, .2f, 1.2f),
        ],
    };

    /// <summary>
    /// The golden disc is 150 wide and the coloured one on it 126, which leaves a rim of 12 all
    /// round.
    /// </summary>
    static Node Badge(string letter, Color color, float x, float y) => Group("letter", x, y, 0, 0,
        Oval(0, 0, 150, 150, "#FFE08A", "#E0A23C"),
        Oval(0, 0, 126, 126, color.Lighter(.1f), color),
        Text(letter, 100, 0, 5, 140, 140, Color.White, weight: 800));

    /// <summary>What is closed, who is in it, and its letter.</summary>
    static Node Behind(string letter, Color color, string closet, string door, float x, float y, float size, params Node[] inside)
    {
        // The name of the door decides the measures of the opening, in units before scaling. A
        // door of another shape needs its own case here, or its touch area and badge will sit
        // wrongly.
        var isGate = door.StartsWith("castle", StringComparison.Ordinal);
        var (width, height) = isGate ? (320, 560) : (400, 700);
        // Moves figures from the page's ground to the threshold. The inner group is shifted by
        // -Ground, so someone standing at the usual height ends up at 0, a little above the foot
        // of the door. Figures can thus be written as on a page, and size shrinks them along with
        // the door.
        Node Inside(params Node[] pieces) => Group("inside", x, y + 12 * size, 0, 0, Group("feet", 0, -Ground, 0, 0, pieces)).Sized(size);
        // The touch area is centred halfway up the door but never smaller than 240 by 300. The
        // fridge, size 1.08 at y -330, gets 432 by 756 around y 48; the small gate, size .7, would
        // be only 224 wide and gets 240. In the second state the order matters: closet, then who
        // is inside, then the door that opens at once. Both doors stand at y + 4, so nothing jumps
        // at the touch.
        return Spot(letter, x, y + height / 2 * size, Math.Max(width * size, 240), Math.Max(height * size, 300),
            AsOne(
                Built(closet, x, y, size),
                Built(door, x, y + 4, size),
                Badge(letter, color, x, y + height * size)),
            Built(closet, x, y, size),
            Inside(inside),
            Door(door, x, y + 4, size, 0),
            Badge(letter, color, x, y + height * size));
    }

    // An archway full of light.
    static Node Lit() => Cut("M -126 0 V -368 A 126 126 0 0 1 126 -368 V 0 Z", 0, "#FFE9A0", "#FF9E5E").At(0, Ground);

    // The king's hall, by candlelight.
    static Node Hall() => Group("hall", 0, 0, 1924, 1084,
        new Still(),
        new Picture("scenery/castle hall") { Touchable = false },
        Box(0, 0, 1924, 1084, 0, new Color(58, 24, 82, 80)),
        Pic("warm light", -700, -120, 1500));

    // First whatever has a door in the castle, and then who lives in the wood.
    public Node V3()
    {
        (string Letter, string Line, string Found, Node Door)[] doors =
        [
            ("j", "Open the door with [j], please!", "j, j, jam! Pip likes jam!", Behind("j", Strong[2], "open fridge", "fridge door", 620, -330, 1.08f,
                Friend("pip", 0, Pose.Eat, .95f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy), Pic(Jam, 90, -265, 170).Wobbles(8, .4f))),
            ("h", "[h, h …] Where is my hat?", "h, h, hat! It can walk!", Behind("h", Strong[0], "open cupboard", "cupboard door", -310, -300, 1,
                Friend("mouse", 0, Pose.Walk, .95f, wears: "top hat").Does(Pose.Dance, 1.4f))),
            ("k", "[k, k …] Who's asleep in there?", "k, k, king! Wake up, King!", Behind("k", Strong[3], "archway", "castle door", 270, -290, .8f,
                King(0, Pose.Sleep, .6f).Does(Pose.Jump, .6f).Feels(Feeling.Surprised, .6f).Does(Pose.Wave, 1.6f).Feels(Feeling.Happy, 1.6f), Pic("💤", 90, 90, 110).Leaves(.6f))),
            ("i", "Bzz! [i, i …] Who is in there?", "i, i, insect! Hello, little insect!", Behind("i", Strong[1], "archway", "castle door", -320, -320, .7f,
                // Its own feast.
                Lit(),
                Pic(LittleInsect, 0, -110, 225).Wobbles(14, .3f).Wobbles(14, 1).Wobbles(14, 1.7f),
                Pic("🥁", 0, -258, 185).Wobbles(8, .3f).Wobbles(8, 1).Wobbles(8, 1.7f)).Nearer(1.25f)),
        ];
        // These stay closed.
        Node[] others =
        [
            Behind("k", Strong[3], "archway", "castle door", 135, -200, 1),
            Spot("h", 760, -170, 270, 360, AsOne(Pic(TheHat, 760, -210, 330), Badge("h", Strong[0], 760, -20))),
        ];
        var part = new C2_L04_V3 { wrongMaxCount = 2 };
        // Runs parallel to the list of nodes on the next line: the four doors first, then those
        // that stay closed. An entry added to one must be added to the other at the same position.
        // The name "closed" is none of the letters asked for, so these can't be a right answer.
        part.items = [.. doors.Select(d => new TapItem { _identifier = d.Letter, right_answer = d.Found, right_clip = Spoken(d.Found) }), .. others.Select(_ => new TapItem { _identifier = "closed" })];
        part.itemObjs = [.. doors.Select(d => d.Door), .. others];
        // The questions come in the order of the doors, j, h, k, i, and that order decides where
        // they are asked: the first two in the castle, the others in the wood.
        part.problems = [.. doors.Select(d => Ask(d.Line, d.Letter))];
        // Both doors of a place are there for both of its questions, so each is a wrong answer to
        // the other one. Fox has a second call with the same range only because the view of a
        // place lies behind its doors, and he should stand before them. In the wood he can be part
        // of the view.
        return On(Place.Castle, Scene(part,
        [
            .. Asked(0, 1, Hall(), others[0], doors[1].Door, doors[0].Door),
            .. Asked(0, 1, Friend("fox", -715, Pose.Hold, .85f, -400, "🕯️", "nightcap").Looks(8)),
            .. Asked(2, 9,
                Hour(Place.Forest, Mood.Night,
                    Oval(270, -65, 1340, 930, "#4C7A4A"),
                    Built("bush", -30, -310), Built("bush", 590, -330, 1.1f),
                    Pic("🍄", -320, 10, 860),
                    Pic("warm light", -770, -190, 800),
                    Friend("fox", -715, Pose.Hold, .85f, -410, "🏮", "nightcap").Looks(8)),
                doors[2].Door, doors[3].Door, others[1]),
        ]));
    }

    /// <summary>A picture of a comic. It slides over the one before, which is still seen at the left of its slanting edge.</summary>
    static Node Strip(int column, Backdrop place, string who, string line, params Node[] figures)
    {
        // The strip is a large slanted rectangle that reaches far beyond the right of the page;
        // only its left edge is meant to be seen. The slant is in degrees and must be turned to
        // radians for the sine and cosine.
        const float width = 2400, slant = -6;
        var (sin, cos) = MathF.SinCos(slant * MathF.PI / 180);
        // Where the left edge crosses the middle of the page: -1200 for the first, which fills the
        // page, then -310 and 310. These two cut the page into thirds.
        var x = column == 0 ? -1200 : -930 + column * 620;
        // Undoes the strip's own turn and shift, so that the place and its figures stand straight
        // and use plain page coordinates once the strip has arrived. For the second column this is
        // about (-892, 32) inside the strip, which falls exactly on the middle of the page. If the
        // slant or width changes, this follows by itself.
        var upright = Group("upright", -width / 2 - x * cos, x * sin, World.Width, World.Height, [place, .. figures]).Turned(-slant);
        // The end is the strip's centre, half a width from its left edge along the slant. The
        // first picture starts where it ends, so it doesn't slide; the others start 1500 further
        // right.
        var (from, to) = (new Vector2(x + cos * width / 2 + (column == 0 ? 0 : 1500), sin * width / 2), x + cos * width / 2);
        // The mask cuts the picture to the strip, and the edge comes last so that its white border
        // lies over the picture. The line is spoken at 1, well after the slide ends at .45.
        return Later(Group("picture", from.X, from.Y, width, 1700,
            new Mask(),
            upright,
            new Node("edge") { With = { new Shape { Color = Color.Clear, Border = 16, BorderColor = Color.White, Touchable = false } } }.Fill())
            .Turned(slant).Moves(to, from.Y, 0, .45f).Sounds(Spoken(line, who), 1));
    }

    public Node V4()
    {
        // Each has its place in its own third; what stands at the right of it will be covered.
        (string Who, string Line, Backdrop Place, Node[] Figures)[] comic =
        [
            ("mouse", "The king has a new hat.", new(Place.Castle),
                [
                    Friend("mouse", 470, Pose.Clap, 1.5f, -560).Looks(-8).Feels(Feeling.Happy),
                    // He is in love with it.
                    King(-610, Pose.Shoulders, 1.35f, -760, "top hat").Feels(Feeling.Shy).Looks(0, 8),
                    Big("❤️", -470, 430, 130).Comes(.8f),
                ]),
            // It carries him away.
            ("mouse", "Here comes the wind!", new(Place.Mountains, Mood.Rain),
                [
                    Pic("blowing-cloud", 640, 150, 620).Mirrored(),
                    AsOne(King(0, Pose.Head, .95f, -340, "top hat").Feels(Feeling.Scared)).Turned(-9).Bobs(0, 40, .5f, .5f).Bobs(0, 40, 1.6f, .5f),
                ]),
            ("mouse", "Now the hat is on a house.", new(Place.Hills, Mood.Evening),
                [
                    Built("open cottage", 640, -330, 1.05f),
                    Friend("mouse", 640, Pose.Head, .62f, -318).Looks(0, -8).Feels(Feeling.Surprised),
                    Figure(TheHat, 700, 760, 560).Moves(640, 250, .4f, .8f).Turns(-9, 1.2f, .2f).Sounds("fx:bounce", 1.2f),
                ]),
            ("mouse", "And now it's in the jam!", new(Place.Kitchen),
                [
                    Friend("bear", 330, Pose.Hold, 1.5f, -620, "🍞").Looks(-8).Feels(Feeling.Surprised),
                    Pic(Jam, -620, -150, 760),
                    Figure(TheHat, -620, 620, 420).Moves(-620, 180, .4f, .7f).Turns(14, .4f, .7f).Sounds("fx:splash", 1),
                    Pic("jam before the hat", -620, -150, 760),
                    .. SideBySide(6, 130).Select((x, i) => Oval(x * .5f - 620, 150, 50 + i % 3 * 20, 60 + i % 3 * 24, jam).Appears(1).Moves(x * 1.1f - 620, 430 - Math.Abs(x) * .5f + i % 2 * 60, 1, .3f).Moves(x * 1.2f - 620, -600, 1.3f, .5f)),
                ]),
            ("snail", "I like jam! Yum, yum!", new(Place.Garden),
                [
                    King(650, Pose.Mouth, 1, -300).Looks(-8).Feels(Feeling.Surprised),
                    Built("white fence", 650, -340, 1.2f),
                    Pic("hat full of jam", 70, -60, 640),
                    Figure(LittleInsect, -760, -220, 330).Moves(-180, -220, .5f, 1.2f).Wobbles(10, 1.8f).Wobbles(10, 2.4f),
                ]),
            ("mouse", "And now the insect is asleep in the hat.", new(Place.Garden, Mood.Night),
                [Pic("🌙", 820, 380, 190), Pic("hat upside down", 640, -230, 640), Pic("sleeping insect", 640, -30, 310), Big("💤", 820, 170, 190).Comes(1)]),
        ];
        // The lines are taken from the same list as the pictures, so text and picture can't get
        // out of step.
        var part = new C2_L04_V4 { contentList = [.. comic.Select(c => c.Line)] };
        // Three pictures to a page. The column starts again at 0 on each page, so the fourth
        // picture fills its page at once as the first does. A seventh would open a third page of
        // its own.
        return On(Place.Castle, Scene(part,
            comic.Chunk(3).Select(page => Group("page", 0, 0, World.Width, World.Height, page.Select((c, i) => Strip(i, c.Place, c.Who, c.Line, c.Figures))))));
    }

    /// <summary>
    /// Borrows the stage and song of another lesson's part, then remakes its letter buttons into
    /// flags and gives each of them two small plays. Stage must run first, since the buttons
    /// changed below are its work.
    /// </summary>
    public Node V5()
    {
        Node[] dancers =
        [
            King(-330, Pose.Point, .95f, -420).Feels(Feeling.Proud),
            Friend("pip", 210, Pose.Sing, 1.15f, -440),
            Friend("fox", 580, Pose.Dance, .8f, -300, wears: "top hat"),
            Friend("mouse", -680, Pose.Hold, .95f, -290, Jam).Feels(Feeling.Yummy),
        ];
        (Sprite Picture, string Line)[] things = [(TheHat, "h, h, hat."), (LittleInsect, "i, i, insect."), (Jam, "j, j, jam."), (TheKey, "k, k, key.")];
        var song = new C3_L04_V5();
        var scene = song.Stage("gallop", new(Place.Theatre), "pip", dancers, 0, ["Come and sing with me, my king!", "One more time, now sing along!"], things);
        // The words can be read, too.
        song.alphabet = [.. things.Select(t => t.Line)];
        // Buttons, things and plays are matched by position, so all three must go h, i, j, k. Zip
        // stops at the shortest: with one play too few, the last letter would keep its old card
        // without any error.
        foreach (var ((button, thing), plays) in song.a_btns.Zip(things).Zip(Plays()))
        {
            button.Node.Name = thing.Line;
            button.Node.Scale = new(.8f);
            // Added to the position that Stage chose, so the spacing between the letters stays as
            // it was laid out there.
            button.Node.Position += new Vector2(85, 123);
            foreach (var look in button.Node.Children) HangUp(look);
            foreach (var play in plays) scene.Add(Later(play));
            // What it stands for is on the stage, so the letter has the flag to itself.
            var shines = button.Node["sel"];
            // The shining look would hold up a picture of the thing; that goes, as the play shows
            // it already. HangUp has put the flag first among the children, so skipping one hides
            // the rest and keeps the flag. The new letter is added after that, or it would be
            // hidden too.
            shines.Remove(shines.Get<HoldsUp>()!);
            foreach (var small in shines.Children.Skip(1)) small.Hide();
            shines.Add(Text(thing.Line[..1], 290, 0, 20, 300, 340, Color.White, weight: 800));
            // Takes exactly two plays, the first and the one for later times. A third in the list
            // would be added to the scene but never be reached from here.
            shines.Add(new FirstAndThen { First = plays[0], Then = plays[1] });
        }
        // The letters hang before all that is played.
        foreach (var button in song.a_btns) scene.Add(button.Node);
        // Index 0 puts the castle and the key behind the dancers, although they are added last.
        scene.Add(AsOne(Built("castle", 0, -210, .6f), Pic(TheKey, -60, -190, 480).Turned(45))).Index = 0;
        return scene;
    }

    // What is played while a letter shines: first somebody has the thing, and the next time the thing has somebody.
    static Node[][] Plays()
    {
        // Curtains and pelmet follow the scene in the list, so they frame it and cover whatever
        // reaches past the sides. The right curtain is the left one mirrored.
        static Node Play(Backdrop place, params IEnumerable<Node> scene) => Page(place, [.. scene, Built("velvet", -1015, -620, 1.45f), Built("velvet", 1015, -620, 1.45f).Mirrored(), Built("pelmet", 0, 316)]);
        // The outer order is that of the letters, and each holds a pair. Where somebody sits in a
        // thing, its back comes first, then the figure, then its front: the king in his boat has
        // the hat behind him, the hat's brim before him and a second strip of sea before that.
        return
        [
            [
                Play(new(Place.Desert),
                    King(-60, Pose.Point, 1.05f, -700, "top hat").Looks(8).Feels(Feeling.Proud),
                    Friend("mouse", 450, Pose.Clap, 1.5f, -600).Looks(-8, -5).Feels(Feeling.Happy)),
                // It is a good boat.
                Play(new(Place.Sea),
                [
                    Flat("sea", 0, -290, World.Width, 600, "#4FB8EE", 0),
                    AsOne(
                        Pic("hat upside down", 0, -230, 860),
                        King(0, Pose.UseATelescope, .85f, -320).Feels(Feeling.Proud),
                        Pic("hat before the king", 0, -230, 860)).Turned(-4).Bobs(0, 30, .1f, .4f),
                    Flat("sea", 0, -460, World.Width, 300, "#4FB8EE", 0),
                    .. SideBySide(2, 1000).Select(x => Pic("scenery/swell", x, -330, 1100)),
                ]),
            ],
            [
                Play(new(Place.Garden),
                    Friend("pip", 0, Pose.Stand, 2.5f, -1080).Looks(0, 4).Feels(Feeling.Surprised),
                    Pic(LittleInsect, 0, -60, 230).Wobbles(12, .2f)),
                Play(new(Place.Garden, Mood.Evening),
                    Pic("🌼", 40, -90, 600),
                    Pic(LittleInsect, 40, 0, 280), Pic("👑", 40, 134, 165),
                    King(-400, Pose.Kneel, .85f, -320).Looks(8),
                    Friend("fox", 500, Pose.Kneel, .95f, -320).Looks(-8)),
            ],
            [
                Play(new(Place.CampSite, Mood.Night),
                    Friend("bear", -130, Pose.Eat, 1.3f, -640, "🍞").Dressed(hands: jam).Feels(Feeling.Yummy),
                    Pic(Jam, 400, -210, 360).Wobbles(6, .2f)),
                // It is a good bath, too.
                Play(new(Place.Bathroom),
                    Pic(Jam, 110, -230, 620),
                    Friend("pip", 110, Pose.Shoulders, 1.15f, -330).Feels(Feeling.Content),
                    Pic("jam before the hat", 110, -230, 620),
                    Pic("rubber-duck", 480, -300, 220),
                    Friend("bear", -480, Pose.BrushTeeth, 1.25f, -620).Looks(8).Feels(Feeling.Surprised)),
            ],
            [
                Play(new(Place.Castle, Mood.Rain),
                    Friend("mouse", 0, Pose.Cheer, 1, -335).Feels(Feeling.Effort),
                    Pic(TheKey, 30, 120, 640).Turned(-45)),
                Play(new(Place.Space),
                    AsOne(
                        Pic(TheKey, 0, -190, 1050).Turned(-45),
                        King(170, Pose.Sit, .75f, -280).FacingRight().Feels(Feeling.Surprised),
                        Friend("mouse", -170, Pose.Sit, 1, -250).FacingRight().Feels(Feeling.Laughs)).Turned(8).Bobs(0, 40, .1f, .5f).Floating()),
            ],
        ];
    }

    // A letter is written on a flag instead of a card.
    static void HangUp(Node card)
    {
        // Each look of a button must have a Shape, or this throws. Its colours are read for the
        // flag before the shape is made clear below; a second call on the same card would hang up
        // an invisible flag.
        var shape = card.Get<Shape>()!;
        // The flag is 300 wide with its point hanging 65 below its sides, as y grows downwards in
        // a path. At index 0 it lies behind the letter. A card of one plain colour gets a pale
        // yellow as its second.
        card.Add(Cut("M -150 -190 H 150 V 100 L 0 165 L -150 100 Z", 14, shape.Color, shape.Bottom ?? "#FFE9B8").At(0, 0)).Index = 0;
        (shape.Color, shape.Bottom, shape.Shadow) = (Color.Clear, null, 0);
    }

    // A place at some hour, behind everything.
    static Node Hour(Place place, Mood mood, params IEnumerable<Node> with) => Group("hour", 0, 0, World.Width, World.Height, [new Backdrop(place, mood), .. with]);

    // The king's day: for each letter what Fox wears there, where its thing waits, and what the king does with it.
    static (Sprite? Hat, Node Waits, Node Does)[] HisDay() =>
    [
        // The crab has his hat.
        (null, Hour(Place.Beach, Mood.Day,
            King(360, Pose.Dig, .85f, -380).FacingRight().Looks(8),
            Friend("🦀", 760, Pose.Cheer, .75f, -390), Pic(TheHat, 760, -70, 250).Wobbles(9, 1)),
        Hour(Place.Beach, Mood.Day,
            King(400, Pose.RideABike, .84f, -375).Feels(Feeling.Surprised).Wears("top hat", .8f).Feels(Feeling.Proud, .8f),
            Friend("🦀", 800, Pose.Cheer, .6f, -390),
            Pic(TheHat, 760, -70, 250).Moves(400, 230, .2f, .6f).Sounds("fx:pop", .8f).Leaves(.8f))),
        ("farmer's hat", Hour(Place.Garden, Mood.Evening,
            Pic("🌻", 690, -20, 800),
            Pic(LittleInsect, 690, 160, 330).Wobbles(12, .3f).Wobbles(12, 1.2f),
            King(340, Pose.Water, .55f, -390).FacingRight().Looks(8, 6)),
        Hour(Place.Garden, Mood.Evening,
            Pic("🌻", 800, -90, 620),
            King(430, Pose.Dance, .85f, -390).Feels(Feeling.Laughs),
            Pic(LittleInsect, 800, 40, 260).Moves(640, 400, .1f, .4f).Moves(455, 280, .5f, .4f).Wobbles(12, 1))),
        ("cooks-hat", Hour(Place.Kitchen, Mood.Night,
            Big(Jam, 700, -120, 520).Wobbles(5, .5f),
            King(330, Pose.Eyes, .7f, -390).FacingRight().Looks(8).Feels(Feeling.Surprised)),
        Hour(Place.Kitchen, Mood.Night,
            King(560, Pose.Cook, .85f, -390, "cook's cap").Dressed(hands: jam).Feels(Feeling.Yummy),
            Big(Jam, 815, -230, 260))),
        // A bird has his key, and out of the chest comes Mouse.
        ("nightcap", Hour(Place.Castle, Mood.Night,
            King(360, Pose.PointUp, .75f, -390).FacingRight().Looks(8, 8).Feels(Feeling.Surprised),
            Big("chest", 730, -240, 400),
            AsOne(Pic(TheKey, 730, 80, 300), Friend("🐦", 730, Pose.Fly, .5f, 175)).Floating().Bobs(0, 40, .4f).Bobs(0, 40, 1.4f)),
        Hour(Place.Castle, Mood.Night,
            King(370, Pose.Clap, .8f, -390).FacingRight().Looks(8).Feels(Feeling.Laughs),
            Big("chest", 730, -240, 400).Leaves(1.2f),
            Big("open chest", 730, -240, 400).Appears(1.2f),
            Friend("mouse", 730, Pose.Shoulders, .8f, -230).Feels(Feeling.Shy).Appears(1.2f).Moves(730, -130, 1.2f, .3f),
            Friend("🐦", 730, Pose.Fly, .5f, 175).Floating().Moves(1150, 420, .4f, 1),
            Pic(TheKey, 730, 80, 300).Moves(730, -180, .3f, .5f).Turns(90, .8f, .3f).Sounds("fx:pop", 1.2f).Leaves(1.2f))),
    ];

    /// <summary>
    /// Letters are traced on a slate while the king's day goes on beside it: one page waits while a
    /// letter is written, and another shows what he does when it is done.
    /// </summary>
    public Node V6()
    {
        var part = new C2_L04_V6();
        var scene = part.Papers(Place.Beach, Friend("fox", -712, Pose.Point, .85f, -385).FacingRight(), tries: false,
            ("h", "hat", "Down. Up, over and down."),
            ("i", "insect", "Down. And a dot!"),
            ("j", "jam", "Down and round. And a dot!"),
            ("k", "key", "Down. In and out."));
        // A slate on legs.
        var board = scene["blackboard"];
        // The slate and its guide are already built by Papers, so they are recoloured here rather
        // than made anew.
        var (surface, guide) = (board["surface"].Get<Shape>()!, board["paper"]["letter"].Get<LetterGuide>()!);
        (surface.Color, surface.Bottom, guide.Tint) = ("#3D5A8C", "#2B4068", "#6F93CC");
        board.Add(Pic("👑", 285, 330, 150).Turned(-16));
        // Called once and kept, because each call builds new nodes. The openings, the rewards and
        // the scene must all hold the very same pages, or the ones being shown would not be the
        // ones in the scene.
        var day = HisDay();
        // Ties a page to the hat Fox wears with it; null, as on the first beach page, stands for
        // no hat. It reads the friend from the part, so Papers has to come before it.
        ShowsAlone Alone(Node page, Sprite? hat) => new() { Page = Later(page), Guest = part.friend!.Node.Get<Actor>(), Wears = hat };
        // Five entries for four letters: the first page stands twice, so that letter number one is
        // at index 1. This agrees with itemsList, whose first entry is skipped below. The first
        // page is shown only after Alone has marked it as a later one, so that the scene doesn't
        // start empty.
        part.openings = [day[0].Waits, .. day.Select(d => d.Waits.With(Alone(d.Waits, d.Hat)))];
        day[0].Waits.Show();
        // Pairs the letters h, i, j, k with the day by position, so HisDay must keep that order.
        // What the king does is hung on the letter's "right" node.
        foreach (var (letter, (hat, _, does)) in part.itemsList.Skip(1).Zip(day)) letter["right"].Add(Alone(does, hat));
        // Two legs at x -410 and 10, leaning apart by 8 degrees each. Both this and the next line
        // insert at index 0, so the later one goes further back: the day's pages lie behind the
        // legs, and the legs behind the slate.
        scene.Add(AsOne(new[] { -1, 1 }.Select(side => Plank(-200 + side * 210, -330, 40, 260, "#B97C48").Turned(side * 8)))).Index = 0;
        scene.Add(AsOne(day.SelectMany(d => new[] { d.Waits, d.Does }))).Index = 0;
        return scene;
    }

    // From noon to night the king gets more and more hats.
    public Node V8()
    {
        // Puts the finds of three places into one quiz, and ends with a page of its own after the
        // last question.
        var part = new CardQuizPart();
        Node[] all = [.. OnTheHill(), .. InTheWind(), .. InTheBath()];
        // Sorts the nodes by whether they have a child called "wrong": those without it are things
        // to be found, those with it only mislead. The second text of each question names the node
        // that answers it. The king is asked for twice, and the closing line counts ten hats, so
        // it has to change if the number of questions does.
        var quiz = part.LooksFor(Place.Hills, [.. all.Where(n => n.Child("wrong") is null)], [.. all.Where(n => n.Child("wrong") is not null)],
            ("k, k … He lives in the castle.", "king"),
            ("j, j … Put it on your bread.", "jam"),
            ("k, k … It opens the big box.", "key"),
            ("h, h … The wind can blow it away!", "hat"),
            ("i, i … It's red with black spots.", "insect"),
            ("h, h … I live in it.", "house"),
            ("It's tall and black. Put it on!", "hat on the roof"),
            ("It's red and sweet. Wash it off your hands!", "red and sweet"),
            ("It has six legs, and it can fly.", "six legs"),
            ("He has a key and a big box. Who is it?", "king"));
        quiz.Get<Approach>()!.Enough = 0;
        // The lanterns start at three heights, -260, -170 and -80 in turn, and each rises by 530
        // in the same time while drifting 30 to the right, so they stay staggered on the way up.
        // Fox and Pip first clap, get their hats at .3, and change their pose at 1.
        return WithCounter(quiz, part,
            Page(Place.Hills, Mood.Night,
            [
                .. SideBySide(5, 360).Select((x, i) => Pic("🏮", x, i % 3 * 90 - 260, 150).Moves(x + 30, i % 3 * 90 + 270, .2f, 3)),
                new Confetti(),
                HatStand(0, -400, .95f, Feeling.Proud),
                Friend("fox", -620, Pose.Clap, 1.25f, -560).Looks(8).Does(Pose.Shoulders, 1).Feels(Feeling.Shy, 1).Wears("tall hat 1", .3f),
                Friend("pip", 620, Pose.Clap, 1.25f, -560).Looks(-8).Does(Pose.Dance, 1).Wears("tall hat 3", .3f),
            ])).Ends("dad", "Ten hats! One for you, and one for you!");
    }
}
