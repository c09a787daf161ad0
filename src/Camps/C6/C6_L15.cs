/*
 * Holds what the whole lesson shares, and four of its eight parts: feeding the mouth (V4),
 * choosing cards for small scenes (V5), filling gaps in sentences (V6) and a game for two (V7).
 * The overrides give cover, places, hosts, words and phrases, while Croc and Mouse draw the two
 * main figures for all the parts. V4, V5 and V7 each begin with a part object, fill its lists or
 * let a builder do it, and wrap it into a scene. Many lists there are linked by position or by
 * name, so they have to be changed together.
 */
using static Kestova.Camps.Teeth;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Crocodile has sixty teeth and a toothache, and the dentist is so small that she walks into his mouth.</summary>
public sealed partial class C6_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Crocodile's toothache", "🐊");

    /// <summary>
    /// Entry i belongs to part i + 1, and the same goes for Hosts: the second entries, Garden and
    /// "mei", are what V2 itself asks for. A part that moves takes both its entries with it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.River, Place.Garden, Place.Bathroom, Place.Kitchen, Place.Hospital, Place.Classroom, Place.Circus, Place.Kitchen,
    ];

    public override string[] Hosts => ["mouse", "mei", "mouse", "bear", "owl", "rabbit", "mouse", "mouse"];

    /// <summary>
    /// Where Tooth is called with arguments, as in Tooth(true, "happy"), this constant is not
    /// meant: in a call C# passes over a member that can't be called and finds the method of that
    /// name.
    /// </summary>
    const string Tooth = "🦷", Sweets = "🍬", Chocolate = "🍫";

    public override Word[] Words =>
    [
        new("tooth", Tooth),
        new("toothache", "😖"),
        new("dentist", Dentist),
        new("sweets", Sweets),
        new("chocolate", Chocolate),
        new("healthy", "🥦"),
    ];

    public override Phrase[] Phrases => ["My tooth hurts.", "You mustn't eat so many sweets."];

    public override Phrase[] Tale => ["Crocodile has sixty teeth, and they all love sweets.", "Now one of them hurts, and he hides from the dentist."];

    /// <summary>
    /// Here holds comes before y, but in Mouse y comes before holds. A call copied from one to the
    /// other must have these two swapped or named.
    /// </summary>
    static Node Croc(float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null, float y = Ground) =>
        Friend(Crocodile, x, pose, size, y, holds);

    // The dentist in her white coat.
    static Node Mouse(float x, Pose pose = Pose.Stand, float size = 1.2f, float y = Ground, Sprite? holds = null) =>
        Friend("mouse", x, pose, size, y, holds).Dressed("#FFFFFF", "#DCE9F5");

    // His mouth fills the picture, and one or two things at a time lie before it.
    public Node V4()
    {
        // The jaws are drawn with open and middle, and Want uses the same two to lay its teeth
        // over them. They are constants, so the static local functions may use them.
        const float open = 1.12f, middle = -25, table = -250, side = 790;
        (string Name, Sprite Picture)[] food = [("apple", "🍎"), ("sweet", Sweets), ("toothbrush", "🪥"), ("carrot", "🥕"), ("milk", Groceries.Milk), ("croissant", "🥐")];
        // Whoever wants something gets up.
        static Node Want(Color color, params IEnumerable<int> teeth) => AsOne(teeth.Select(tooth =>
        {
            // Teeth are known by number: those below 15 are in the upper jaw, the others in the
            // lower one.
            var (root, isAbove) = (Root(tooth), tooth < 15);
            // A tooth is moved 56 from its root towards the gap and bobs 30 further the same way,
            // so upper ones go down and lower ones up. The remainder by 5 makes a wave: teeth 5 to
            // 9 start at 0, .12, .24, .36 and .48 seconds. All of them bob again one second later.
            return Pic($"pointed tooth/{color}/{(isAbove ? "above" : "below")}", root.X * open, middle + (root.Y + (isAbove ? -56 : 56)) * open,
                180).Bobs(0, isAbove ? -30 : 30, tooth % 5 * .12f, .3f).Bobs(0, isAbove ? -30 : 30, 1 + tooth % 5 * .12f, .3f);
        }));
        // Front, Back and Box build new nodes at each call, because they appear on more than one
        // page.
        static Node Front() => Want("#FFE37A", [5, 6, 7, 8, 9]);
        static Node Back() => Want("#8FD0FF", [12, 13, 14, 28, 29]);
        static Node Box() => AsOne(Pic("📦", side, -230, 340), Panel("sign", side, -270, 270, 90, Color.White, Text("Sunday", 62, 0, 0, 260, weight: 800)));
        // The glasses are placed and sized by the size of the fish, so they fit any fish: at 420
        // they are about 193 wide and sit 101 to the left of its centre.
        static Node Fish(float x, float y, float size) => AsOne(Pic("🐟", x, y, size), Pic("🕶️", x - size * .24f, y + size * .06f, size * .46f)).Bobs(0, 40, .2f, .5f).Bobs(0, 40, 1.4f, .5f);
        (string Line, string Answer, string Served, Node[] Seen)[] pages =
        [
            ("Crocodile is hungry. His teeth are waking up.", "", "6", [Pic("⏰", 0, -70, 400).Wobbles(12, .2f).Wobbles(12, .7f).Wobbles(12, 1.2f), Front(), Back()]),
            ("The front teeth want to bite. Give them the apple!", "apple,front teeth", "0,4", [Front()]),
            ("Crunch! The back teeth want something, too.", "", "6", [Pic("💥", 0, 130, 260), Back()]),
            ("They like it hard and orange.", "carrot,back teeth", "3,1", [Back()]),
            ("A sweet is rolling across the table. All sixty teeth are shouting, \"Me!\"", "", "6",
                [Box(),
                    .. new[] { (-330, 60), (0, -60), (330, 60) }.Select((at, i) => Text("Me!", 130, at.Item1, at.Item2, 320, color: Color.White, weight: 800).Wobbles(12, .3f + i * .2f)),
                    Pic(Sweets, 1050, table, 280).Moves(-side, table, .3f, 1.5f).Turns(720, .3f, 1.5f)]),
            ("Put it into the box for Sunday!", "sweet,Sunday box", "1", [Box()]),
            ("Now they're all thirsty. Something white for white teeth!", "milk,mouth", "2,4", []),
            ("And what comes after breakfast?", "toothbrush,mouth", "5,2", []),
            ("Sixty teeth are shining. The fish need sunglasses!", "", "6",
                [View(Place.Sea, 1.5f, 100, 60,
                    Pic("soft light", -260, 0, 1700), Jaws(-300, 0), AsOne(SideBySide(4, 230).Select((x, i) => Pic("✨", x - 300, 170 - i % 2 * 300, 190).Comes(i * .2f))),
                    Fish(470, -60, 420), Fish(770, -140, 420), Stretched("scenery/sea", 0, -400, 1980, 360))]),
        ];
        // In the table above, Served counts through the food from 0, and 6 is the empty entry at
        // the end of served. So "0,4" lays the apple on the left and the croissant on the right.
        // Pages with an empty answer only tell something, and they have "6", so nothing lies there
        // to be dragged. The rolling sweet stops at -side on the table, just where its card lies
        // on the next page.
        var part = new C6_L15_V4 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.bigProblems = [.. pages.Select(p => AskAndReply(p.Line, p.Answer))];
        // The identifier here, the name of the loose card below and the first half of an answer
        // are the same text; the second half names a place.
        part.dragItems = [.. food.Select(f => new Card { _identifier = f.Name, _sprite = f.Picture })];
        part.dragItemList = [.. food.Select(f => Loose(f.Name, f.Picture, 300))];
        // The card comes after its plate, so that it lies on it. The empty node at the end has
        // index 6; a food added to the list would push it on, and the "6" in the pages would have
        // to follow.
        Node[] served = [.. part.dragItemList.Select(card => Group($"plate for {card.Name}", 0, table, 0, 0, Oval(0, -105, 320, 76, "#FFFFFF", "#DCE6F2"), card)), AsOne()];
        // What is eaten gets smaller and smaller.
        static Node Eaten(string name, Sprite picture, float size) => Later(name, Pic(picture, 0, 0, size).Grows(.02f, .5f, 1.4f));
        // Place names are the second half of the answers. Inside a place, the hidden picture bears
        // the name of the food it belongs to, so the mouth can show milk once and the toothbrush
        // another time. The croissant has no picture, for it is not an answer anywhere.
        PlacesFor(part,
            Around("mouth", 0, -95, 750, 240,
                Eaten("milk", Groceries.Milk, 420),
                Later("toothbrush", Pic("🪥", 0, 40, 520).Turns(-30, 0, .3f).Turns(30, .3f, .3f).Turns(-30, .6f, .3f).Turns(30, .9f, .3f))),
            Around("front teeth", 0, 165, 470, 200, Eaten("apple", "🍎", 330)),
            Around("back teeth", 500, 90, 220, 220, Eaten("carrot", "🥕", 340)),
            Around("Sunday box", side, -240, 340, 330, Later("sweet", Pic(Sweets, 0, 260, 260).Moves(0, 0, .1f, .4f).Grows(.02f, .2f, .4f))));
        // One hidden page for each entry of bigProblems, in the same order, since both come from
        // pages.
        var tale = Group("QuizPanel", 0, 0, 0, 0, pages.Select(p => Later(Group("page", 0, 0, 0, 0, p.Seen))));
        // The pages are drawn over the mouth and its places, so they must let touches through to
        // what lies beneath.
        tale.Touchable = false;
        // The order is from back to front: jaws, table, places, tale, food. The food is last, so a
        // dragged card passes in front of all these. Two things stand at -side and side, because
        // the step is twice as long as side.
        return On(Place.Kitchen, Scene(part,
            Jaws(0, middle, open),
            Kit.TableEdge(-350, "#E5B07C"),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            tale,
            Group("food", 0, 0, 0, 0, [new AFewAtATime { things = served, from = -side, step = 2 * side, now = [.. pages.Select(p => p.Served)] }, .. served]),
            Later("EndFrame", new Node { With = { new Confetti() } }.Fill())));

        // The clear shape gives the place its area to drop on, without hiding the teeth behind it.
        static Node Around(string name, float x, float y, float width, float height, params Node[] with) =>
            Group(name, x, y, width, height, [new Shape { Color = Color.Clear }, .. with]);
    }

    const string Hippo = "🦛";

    static Node Patient(float x, Pose pose = Pose.Stand, float size = 1.9f) => Friend(Hippo, x, pose, size, -400);

    // The cards hang at the right edge.
    public Node V5()
    {
        // The number of the question sets the view: even ones have 1.4 and odd ones 1.7, and the
        // shift goes from -200 to 200. Before and After must pass the same number, or the picture
        // would jump when the answer comes.
        static Node Room(Backdrop where, int i, params IEnumerable<IPiece?> with) => View(where, 1.4f + i % 2 * .3f, i * 100 - 200, 80, with);
        static Node Crocs(float x, Pose pose, Sprite? holds = null) => Croc(x, pose, 1.35f, holds, -430);
        (string Name, Sprite Picture, string Line, string Right, string Hint, string Explained, Node Before, Node After)[] asked =
        [
            ("toothbrush", "🪥", "It's eight o'clock in the evening, and your teeth feel furry.", "Two minutes, round and round!",
                "It has a long arm and short hair.", "You brush your teeth in the morning and in the evening.",
                Room(new(Place.LivingRoom, Mood.Night), 0, Clock(8, 0, 300, 130, 520), Crocs(-430, Pose.Stand)),
                Room(new(Place.Bathroom, Mood.Night), 0, Clock(8, 2, 300, 130, 520), Crocs(-430, Pose.BrushTeeth), Pic("🫧", -120, 330, 220).Comes(.2f))),
            // It is a hole as large as the dentist.
            ("dentist", OurDentist, "\"My tooth hurts!\" says Hippo. Who can look at it?", "She needs a very big lamp.",
                "She's small, and she has a lamp.", "When you have toothache, you go to the dentist.",
                Room(new(Place.Street), 1, Patient(-130, Pose.Mouth).Feels(Feeling.Sad)),
                Room(new(Place.Hospital), 1, Patient(100, Pose.Cheer), Mouse(-560, Pose.Hold, 1.4f, -400, "🔦").FacingRight(), Pic("✨", -120, 130, 200).Comes(.4f))),
            ("apple", "🍎", "Hippo wants something sweet that's healthy, too.", "Crunch! One bite, and it's gone.",
                "It's red, and it grows on a tree.", "An apple is sweet and healthy.",
                Room(new(Place.Garden), 2, Patient(-230), Thinks("❓", 380, 290)),
                Room(new(Place.Garden), 2, Patient(-130, Pose.Cheer), Pic("🍎", -760, 60, 400).Moves(-330, 60, .2f, .5f).Leaves(.8f), Pic("❤️", 380, 300, 230).Comes(.9f))),
            ("water", "💧", "Your mouth is sticky. Drink something that you can see through!", "Blub, blub, and out again!", "It comes out of the tap.",
                "Water washes the sugar away.",
                Room(new(Place.Kitchen), 3, Crocs(-430, Pose.Mouth).Feels(Feeling.Yucky), Pic("lemonade", 230, -110, 640)),
                Room(new(Place.Kitchen), 3, Crocs(-530, Pose.Drink, Drinks.Water), Pic("💦", 20, 130, 400).Comes(.3f), Mouse(370, Pose.Shrug, 1.5f, -430).Feels(Feeling.Surprised))),
            ("scarf", "🧣", "It's cold outside, and Hippo's neck wants to be warm.", "Hippo needs three of them.",
                "It's long, and it goes round and round.", "A scarf keeps his neck warm.",
                Room(new(Place.LivingRoom), 4, Patient(-130)),
                Room(new(Place.Snow), 4, Patient(-230, Pose.Cheer),
                    AsOne(new[] { "#3D9BFF", "#FFC93C", "#F0485C" }.Select((colour, i) => AsOne(
                        Stroke("M 0 0 C 10 40 -6 60 4 100", 60, colour, ((Color)colour).Darker(.2f)).At(i * 74 - 84, -50 + i * 20),
                        Stroke("M -124 0 C -70 46 70 46 124 0", 62, colour, ((Color)colour).Darker(.15f)).At(-8, 26 + i * 46)))).Sized(1.31f).At(-230, -245),
                    Mouse(380, Pose.Clap, 1.5f, -430))),
        ];
        // The answers are built from the table: the first is "toothbrush,place 1", so places count
        // from 1 although the index starts at 0.
        var part = new C6_L15_V5 { dragMode = ITemDragDropMode.SlotItemShowAndReturn, wrongMaxCount = 1 };
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{a.Name},place {i + 1}", a.Hint))];
        // A place covers the whole world, so a card may be dropped anywhere on the scene. The
        // scene before the answer is named "image", and the one after it waits under "right".
        PlacesFor(part, [.. asked.Select((a, i) => Later(Group($"place {i + 1}", 0, 0, World.Width, World.Height, new Shape { Color = Color.Clear }, Named("image", a.Before), Later("right", a.After), WrongSign(260))))]);
        // Needs the places made by the line above, and pairs them with the questions by their
        // order.
        foreach (var (card, a) in part.slotItems.Zip(asked)) (card._rightdescription, card._rightaudio) = (a.Right, Spoken(a.Right));
        // The explanation travels with the card and not with the question, so a card says what it
        // is good for wherever it is wrongly put. Hot chocolate answers no question and has no
        // explanation.
        part.dragItems =
        [
            .. asked.Select(a => new Card { _identifier = a.Name, _sprite = a.Picture, _wrongdescription = a.Explained, _wrongaudio = Spoken(a.Explained) }),
            // It's sweet, one drinks it, and it's warm: it is nearly right each time.
            new Card { _identifier = "hot chocolate", _sprite = "☕" },
        ];
        part.dragItemList = [.. part.dragItems.Select(c => DragCard(c._identifier, 330, 250, c._sprite))];
        // Three cards are seen at a time, at 290, 15 and -260; the homes of the others follow
        // further down.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 765, 290 - i * 275))];
        // For each question the text names the two wrong cards that join the right one, counted
        // from 0 with hot chocolate as 5. Question 1 wants the toothbrush (0) and adds "2,3",
        // apple and water. A question's own number must not stand in its text.
        return On(Place.Hospital, Scene(part, Group("slot", 0, 0, 0, 0, part.slotItemList), AsOne(homes), FewAtOnce.Of(part.dragItemList, homes, 3, ["2,3", "0,3", "3,5", "2,5", "0,5"])));
    }

    /// <summary>
    /// The word in square brackets is the gap. Among gives the choices in the order of the
    /// sentences, and its first word repeats the bracketed one, with two wrong ones after it. Until
    /// takes the picture for the time before the answer and then the pieces that replace it, while
    /// the rest of the page stays as it is. A new sentence needs its own entry in Among at the same
    /// position.
    /// </summary>
    public Node V6() => FillTheGaps(new C6_L15_V6(),
            ("Crocodile is writing a book about teeth.", Page(Place.Classroom, Croc(0, Pose.Write, 1.25f))),
        "He was hungry, and he ate some words! Put them back.",
        ("<by=crocodile>Look, the baby has a new [tooth]! I have sixty.",
            Page(Place.Bedroom, Until(Friend("👶🏻", -500, Pose.SitOnTheGround, 1.7f).Feels(Feeling.Laughs), Friend("👶🏻", -500, Pose.SitOnTheGround, 1.7f).Feels(Feeling.Laughs).OnFace(Pic(Tooth, 0, 0, 0), .27f, .14f)), Croc(180, Pose.Laugh, 1.25f))),
        ("A bar of [chocolate] is hiding in the basket.",
            Page(Place.Kitchen, Until(AsOne(Croc(-330, Pose.Think, 1.2f), Big(Chocolate, 330, -130, 360).Turns(14, .5f, .4f)), Croc(-330, Pose.Eat, 1.25f, Chocolate).Feels(Feeling.Yummy)), Pic("🧺", 360, -210, 400))),
        ("You mustn't eat so many [sweets] in bed.",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                [Friend(Crocodile, 0, Pose.SleepInBed, 1.6f), .. SideBySide(5, 200).Select((x, i) => Pic(Sweets, x, -330, 190))])),
        ("A red apple is sweet and [healthy].", Page(Place.Garden, Until(Croc(-360, Pose.Eat, 1.2f, "🍎"), Croc(-360, Pose.Jump, 1.25f).Feels(Feeling.Surprised), Friend("🐛", 330, Pose.Wave, .9f, 130).Floating()), Big("🍎", 330, -60, 560))),
        ("<by=crocodile>My tooth hurts. Bear says it's [toothache].",
            Page(Place.River, Croc(-260, Pose.Mouth, 1.3f).Feels(Feeling.Cries), Friend("bear", 360, Pose.Point, 1.2f))),
        ("<by=crocodile>My [dentist] is small, but I listen to her.",
            Page(Place.Hospital,
                Until(AsOne(Croc(-330, Pose.Listen, 1.2f), Mouse(330, Pose.Shout, 1.5f)), Croc(-330, Pose.Mouth, 1.3f), Mouse(260, Pose.BrushTeeth, 1.7f),
                    Pic("✨", -60, 200, 230).Comes(.3f))))).WithEmptyGaps()
        .Among(("tooth", "foot", "ear"), ("chocolate", "soap", "gold"), ("sweets", "apples", "fish"), ("healthy", "salty", "noisy"), ("toothache", "a headache", "a cold"), ("dentist", "singer", "pilot"));

    // The cards are his teeth, and something is stuck behind each of them.
    public Node V7()
    {
        // Duel builds the scene and fills the parents in part, so all the changes below have to
        // come after it. Its fifteen words are also the order of the fifteen pictures given to
        // PlayedOn at the end.
        var part = new C6_L15_V7();
        var scene = Duel(part,
            "I want these, and you want those. Touch a tooth!",
            ["One for you, and one for me!", "Ha! That's on my board.", "Oh! You have it. Well done!"],
            ["I win! Again? You can win, too.", "You win! Can you teach me?"],
            ("apple", "🍎", "An apple! Healthy, red and round."),
            ("carrot", "🥕", "A carrot! Rabbit is looking at it."),
            ("broccoli", "🥦", "Broccoli! It's a little green tree."),
            ("milk", Groceries.Milk, "Milk for strong bones."),
            ("water", "💧", "Water! The fish like it, too."),
            ("fish", "🐟", "A fish! Cat is sitting beside us now."),
            ("egg", "🥚", "An egg from a proud hen."),
            ("cheese", "🧀", "Cheese! Can you see me?"),
            ("sweets", PictureOf("sweets"), "Sweets! Only on Sunday."),
            ("chocolate", PictureOf("chocolate"), "Chocolate! It melts in my hand."),
            ("lemonade", "🥤", "Lemonade! My nose tickles."),
            ("ice cream", "🍦", "Ice cream! Quick, lick it!"),
            ("cake", "🎂", "Cake! Is it a birthday?"),
            ("biscuit", "🍪", "A biscuit! Crunch, crunch!"),
            ("chips", "🍟", "Chips! Hot and salty."));
        scene["table"].Destroy();
        // Left is zarir's side and right is the learner's.
        foreach (var (side, wants) in new[] { (-1, part.zarirItemsParent!), (1, part.youItemsParent!) })
        {
            // The flat background goes, and a thought bubble takes its place. It is inserted at
            // the index of the parent itself, so it comes just before it and lies behind the cards
            // won. The right one is mirrored.
            wants.Remove(wants.Get<Shape>()!);
            var thought = Pic("💭", side * 705, 235, 600);
            scene.Add(side < 0 ? thought : thought.Mirrored(), wants.Index);
        }
        // Zip pairs each card with a place, five in a row, and stops at the shortest list. The
        // places are 166 by 172 apart and a tooth takes 158 by 166, so narrow gaps remain between
        // them.
        foreach (var (tooth, at, i) in part.cardItemsParent!.Children.Zip(InRows(15, 5, 166, 172), Enumerable.Range(0, 15)))
        {
            (tooth.Position, tooth.Size) = (at, new(158, 166));
            var back = tooth["back"];
            // The old back is emptied before the tooth is added; the other way round, the tooth
            // would be destroyed with it.
            back.DestroyChildren();
            back.Remove(back.Get<Surface>()!);
            // The shape stays but is made clear, so the back keeps it and the tooth is seen
            // without a card round it.
            back.Get<Shape>()!.Color = Color.Clear;
            // The first tooth and every third after it are asleep: 0, 3, 6, 9 and 12.
            back.Add(Pic(Tooth(true, i % 3 == 0 ? "asleep" : "happy"), 0, 0, 190));
        }
        part.cardItemsParent.Position = new(0, -70);
        var jaws = Jaws(0, -50);
        // Narrower and taller than usual, to make the jaws fit round three rows of five teeth.
        jaws.Scale = new(.92f, 1.15f);
        // The views must keep the order of the words given to Duel: apple first, chips last.
        // Swapping two of them would show a picture that doesn't fit its sentence.
        return scene.Lying(jaws).PlayedOn(
            View(Place.Garden, 1.6f, 0, 60, Pic("🍎", -260, -100, 620), Friend("🐛", 420, Pose.Wave, 1.6f, -400)),
            View(Place.Garden, 1.6f, 200, 60, Friend("rabbit", -430, Pose.Beg, 1.35f, -450).FacingRight().Feels(Feeling.Hungry).Looks(8, 0), Pic("🥕", 330, -60, 700)),
            View(Place.Forest, 1.4f, 0, 60, Pic("🥦", 60, 0, 900), Mouse(-640, Pose.PointUp, 1.1f, -420).FacingRight()),
            View(Place.Farm, 1.6f, -200, 60, Friend("zarir", -330, Pose.Cheer, 1.25f, -440).Feels(Feeling.Proud), Pic(Groceries.Milk, 390, -80, 680)),
            View(Place.Kitchen, 1.8f, 300, 60, Pic(Drinks.Water, 0, 20, 900), Pic("🐟", 0, -110, 290).Bobs(0, 90, .3f, .6f).Bobs(0, 90, 1.6f, .6f)),
            View(Place.Kitchen, 1.6f, 100, 60, Oval(-330, -330, 800, 150, "#FFFFFF", "#DCE6F2"), Pic("🐟", -330, -130, 620), Friend("🐈", 430, Pose.Beg, 1.8f, -420).Feels(Feeling.Hungry)),
            View(Place.Farm, 1.6f, 0, 60, Friend("🐔", -330, Pose.Cheer, 1.7f, -420), Pic("🥚", 380, -130, 520)),
            View(Place.Kitchen, 1.6f, -200, 60, Pic("🧀", 60, -90, 800), Mouse(100, Pose.Shrug, .9f, 130)),
            View(Place.LivingRoom, 1.5f, 0, 60, Friend("zarir", 0, Pose.Cheer, 1.3f, -440), AsOne(SideBySide(6, 300).Select((at, i) => Pic(i % 2 == 0 ? Sweets : "🍭", at, 700, 260).Moves(at, -260 - i % 2 * 60, i * .1f, .7f)))),
            View(Place.Beach, 1.6f, 200, 60, Friend("zarir", -230, Pose.Hold, 1.5f, -520, Chocolate).Feels(Feeling.Surprised), Pic("🌞", 560, 280, 400)),
            View(Place.Circus, 1.6f, 0, 60, Mouse(-360, Pose.Sneeze, 1.8f, -440), Pic("🥤", 400, -60, 700)),
            View(Place.Hills, Mood.Evening, 1.6f, 100, 60, Croc(-360, Pose.Eat, 1.4f, "🍦", -450).Feels(Feeling.Yummy), Pic("🍦", 400, 0, 780)),
            View(Place.Party, 1.5f, 0, 60, Croc(-400, Pose.Clap, 1.35f, y: -440).Feels(Feeling.Surprised), Pic("🎂", 380, -90, 720)),
            View(Place.Kitchen, 1.6f, 200, 60, Pic("🍪", -230, -90, 760), Mouse(430, Pose.Hush, 1.7f, -440)),
            View(Place.Beach, 1.5f, 0, 60, Friend("zarir", -430, Pose.Shrug, 1.3f, -440).Feels(Feeling.Surprised), Friend("🐦", 330, Pose.Hold, 1.5f, -430, "🍟")));
    }
}
