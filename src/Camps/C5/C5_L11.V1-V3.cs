/*
 * Tells how Fox draws Mei's uncle with magic chalk (V1), shows Mei's photos and what Fox adds to
 * them (V2), and asks for people by their hair (V3). The people known by their hair come from
 * Person, which turns a hair word into a dressed figure of matching height, so that a word looks
 * the same wherever it is used. WithMoustache, Curly and Bearded put hair on any other figure. V1
 * and V2 are stories with a picture for each line; V3 makes its questions from Words through
 * Beside and then goes through the words once more.
 */
namespace Kestova.Camps;

// Fox draws, and it comes true.
public sealed partial class C5_L11
{
    /// <summary>
    /// The colours are strings because they become part of a picture's name: Curly with Red asks
    /// for "lent/curly woman/#E0703A". Chalk is likewise a picture's name, and is used both alone
    /// and as what somebody holds.
    /// </summary>
    const string Chalk = "magic chalk", Brown = "#8A5A3C", Red = "#E0703A", Yellow = "#F2CE84", White = "#FFFFFF";

    /// <summary>
    /// The picture gets no place or size of its own, since the two numbers given to Behind settle
    /// that. The first grows downwards: the clown's hat has -.57, his nose .13, this .2 and his bow
    /// tie .56. The piece is added to who itself, so don't pass a figure that must also be seen
    /// without it.
    /// </summary>
    static Node WithMoustache(Node who) => who.Behind(Pic("piece: moustache", 0, 0, 0), .2f, .42f);

    /// <summary>
    /// Changes who in the same way as WithMoustache. The colour goes into the picture's name as it
    /// stands, so it must be written as a colour string and not as a word.
    /// </summary>
    static Node Curly(Node who, string colour) => who.Behind(Pic($"lent/curly woman/{colour}", 0, 0, 0), -.13f, 1.26f);

    /// <summary>
    /// Goes together with the other two on one figure: at the end of V8 Fox gets curls, then the
    /// beard, then the moustache, each call taking what the last one returned.
    /// </summary>
    static Node Bearded(Node who, string colour) => who.Behind(Pic($"lent/man in a turban/{colour}", 0, 0, 0), 0, 1.05f);

    /// <summary>Whoever is known by this hair. All of them are as tall as each other.</summary>
    static Node Person(string hair, float x, Pose pose = Pose.Stand, float size = 1.3f, float y = -450, Sprite? holds = null)
    {
        // The second value evens out the heights, because the figures are not equally tall by
        // themselves. An unknown word throws here, so a typing mistake shows up when the figure is
        // built and not as a wrong person on the stage. A new hair word needs a line here before a
        // page can use it.
        var (who, tall) = hair switch
        {
            "curly hair" => (CurlyHair, .93f),
            "red hair" => (RedHair, .95f),
            "blond hair" => (BlondHair, .95f),
            "white hair" => (WhiteHair, .95f),
            "beard" => (Uncle.Name, 1.1f),
            "moustache" => ("👨🏻", .87f),
            "no hair" => ("👨🏻‍🦲", .95f),
            _ => throw new SceneException($"nobody is known by \"{hair}\""),
        };
        // At the default size of 1.3 Uncle is drawn at 1.3 * 1.1 = 1.43 and the man with the
        // moustache at 1.3 * .87 = 1.131. Each call makes a new figure, so callers may change what
        // they get. The switch below adds what the friend doesn't have by himself.
        var person = Friend(who, x, pose, size * tall, y, holds);
        return hair switch
        {
            "moustache" => WithMoustache(person),
            "beard" => person.WithGlasses(),
            // She is the doctor.
            "blond hair" => person.Dressed("#F4F7FB", front: "🩺"),
            _ => person,
        };
    }

    /// <summary>
    /// Puts the chalk in his hand whatever the pose. Where he must hold nothing, as when he covers
    /// his ears in V1, Friend("fox") is called directly.
    /// </summary>
    static Node Fox(float x, Pose pose = Pose.Hold, float size = 1.2f, float y = -430) => Friend("fox", x, pose, size, y, Chalk);

    // The board fills the wall; the portrait is drawn that large.
    static Node AtBoard(float portrait, float x, string drawn, params IEnumerable<IPiece?> with) => View(Place.Classroom, 1.3f, 0, 60,
        [Blackboard("", 0, 130, 1500, 740), .. drawn.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(what => Pic($"chalk {what}", x, 130, portrait)), .. with]);

    /// <summary>
    /// Lies over a chalk portrait but doesn't follow it, so each picture gives the place and size
    /// again. The x is that of the portrait, and the size about .17 of it: 150 for 860, 95 for 560.
    /// Change them together.
    /// </summary>
    static Node RedNose(float x, float y, float size) => Pic("piece: nose", x, y, size);

    /// <summary>
    /// What is new on the board comes as a picture of its own, and from the next picture on its
    /// word is in the drawn list: "head", then "head glasses", then "head glasses beard". The new
    /// piece must have the portrait's x and size, as the glasses do with 130 and 760, or it would
    /// miss the face. The first board passes an empty list; AtBoard drops empty words, so nothing
    /// is drawn there.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("mei", "Fox, can you draw my uncle?", AtBoard(0, 0, "", Friend("mei", -480, Pose.Ask, 1.4f, -440).FacingRight(), Fox(440, Pose.Hold, 1.3f))),
            ("fox", "Of course! I can draw everybody.", View(Place.Classroom, 1.8f, 200, 60, Fox(0, Pose.Hold, 1.75f, -640).Feels(Feeling.Proud)))],
        [("mei", "He has a big head, and he has glasses.", AtBoard(760, 130, "head", Pic("chalk glasses", 130, 130, 760).Comes(1), Fox(-600, Pose.Point, 1.25f).FacingRight()))],
        [("mei", "And he has a beard.", AtBoard(860, 90, "head glasses", Pic("chalk beard", 90, 130, 860).Comes(.5f),
                Friend("mei", -600, Pose.Mouth, 1.4f, -480).FacingRight().Feels(Feeling.Happy), Fox(670, Pose.Point, 1.1f))),
            ("fox", "A very, very long beard!", AtBoard(560, 230, "head glasses beard",
                [.. Enumerable.Range(0, 5).Select(i => Stroke($"M 0 0 C 40 90 -40 180 0 270 C 40 360 -40 450 {(i - 2) * 30} 540", 12, Color.White).At(150 + i * 40, -50 - Math.Abs(i - 2) * 24)),
                    Friend("fox", -480, Pose.Kneel, 1.35f, -430, Chalk).FacingRight().Feels(Feeling.Effort)]))],
        [("fox", "And now he's getting a clown's nose!", AtBoard(860, 190, "head glasses beard", RedNose(190, 65, 150).Comes(.6f), Fox(-570, Pose.Point, 1.2f).FacingRight().Feels(Feeling.Laughs))),
            ("mei", "Fox! Look behind you!", AtBoard(620, 420, "head glasses beard", RedNose(420, 40, 105), Person("beard", -560, Pose.Think, 1.5f, -480), Fox(20, Pose.Hold, 1.15f).FacingRight().Feels(Feeling.Proud)))],
        [(Uncle.Name, "Hello! Who is this man? He has glasses and a beard.", AtBoard(760, -330, "head glasses beard", RedNose(-330, 20, 130), Person("beard", 400, Pose.Point, 1.55f, -500))),
            ("fox", "That's … that's my grandpa!", View(Place.Classroom, 1.9f, -200, 60, Friend("fox", 0, Pose.Ears, 1.8f, -660).Feels(Feeling.Scared).Trembles()))],
        [(Uncle.Name, "Ha, ha! No, it's me! But I don't have a red nose.", AtBoard(560, 480, "head glasses beard", RedNose(480, 45, 95), Person("beard", -200, Pose.Laugh, 1.5f, -480))),
            (Uncle.Name, "Wait … now I have one, too!", View(Place.Classroom, 2, 100, 60, Person("beard", 0, Pose.Shrug, 1.75f, -760).Feels(Feeling.Surprised).Behind(Pic("piece: nose", 0, 0, 0), .13f, .2f))),
            ("fox", "Wow! It's magic chalk!",
                View(Place.Classroom, 1.6f, -100, 60, Friend("fox", -200, Pose.PointUp, 1.4f, -480).FacingRight().Feels(Feeling.Surprised), Pic(Chalk, 330, 60, 620).Wobbles(8, .3f).Wobbles(8, 1)))])
        .Speaks(Uncle.Name, with: "dad");

    // Mei's photo as large as the stage, and then what Fox adds to it.
    static Node Photo(Place place, Node who) => View(place, 1.5f, 0, 60, who, Stroke("M 0 0 L 1880 0 L 1880 1040 L 0 1040 Z", 54, Color.White, "#F1EBF7").At(-940, 520));

    /// <summary>
    /// Fox is made to laugh here, so callers needn't give him a feeling. The other pieces follow
    /// him in the order given, and later ones lie in front: the fox's tail is listed before the
    /// teacher so that it sticks out from behind her.
    /// </summary>
    static Node Changed(Place place, Node fox, params IEnumerable<IPiece?> with) => View(place, 1.3f, 200, 60, [fox.Feels(Feeling.Laughs), .. with]);

    /// <summary>
    /// Each pair shows the same person in the same place, first as Mei's photo and then with Fox's
    /// addition. The last pair breaks the pattern: the man is Jun with a moustache put on, not
    /// Person("moustache"), who is somebody else, and Jun answers instead of Fox.
    /// </summary>
    public Node V2() => PictureForEachLine.Story(
        [("mei", "This is my aunt. She has curly hair.", Photo(Place.Garden, Person("curly hair", 0, Pose.Explain, 1.3f))),
            ("fox", "I can draw two birds. They need a nest!",
                Changed(Place.Garden, Fox(-560, Pose.PointUp, 1.2f).FacingRight(), Person("curly hair", 200, Pose.Explain, 1.15f).Feels(Feeling.Happy), Pic("🐦", 90, 330, 200).Comes(.5f), Pic("🐦", 310, 340, 200).Mirrored().Comes(.9f)))],
        [("mei", "This is my teacher. She has red hair.", Photo(Place.Classroom, Person("red hair", 0, Pose.Hold, 1.35f, holds: "📚"))),
            ("fox", "Now she has a tail, too. Like me!", Changed(Place.Classroom, Fox(-420, Pose.Dance, 1.3f).FacingRight(), Pic("fox's tail", 480, -130, 480).Comes(.5f), Person("red hair", 230, Pose.Shrug, 1.3f).Feels(Feeling.Surprised)))],
        [("mei", "This is our doctor. She has blond hair.", Photo(Place.Hospital, Person("blond hair", 0, Pose.Hold, 1.35f, holds: "📋"))),
            ("fox", "It shines like the sun. Here are some sunglasses!", Changed(Place.Hospital, Fox(-500, Pose.Hold, 1.3f).FacingRight().PutsOn("🕶️"), Person("blond hair", 230, Pose.Wave, 1.3f).PutsOn("🕶️")))],
        [("mei", "This is Grandma's friend. She has white hair.", Photo(Place.Kitchen, Person("white hair", 0, Pose.Hold, 1.35f, holds: "🍰"))),
            ("fox", "White, like snow! Here's a penguin.", Changed(Place.Kitchen, Fox(-600, Pose.Point, 1.1f).FacingRight(), Person("white hair", 230, Pose.Shrug, 1.1f).Feels(Feeling.Surprised), Friend("🐧", 230, Pose.Cheer, .5f, 225).Meant().Comes(.5f)))],
        [("mei", "This is my uncle. He has a beard.", Photo(Place.Party, Person("beard", 0, Pose.Explain, 1.35f))),
            ("fox", "And now a mouse lives in it!", Changed(Place.Party, Fox(-430, Pose.Kneel, 1.5f, -450).FacingRight(), Person("beard", 230, Pose.Laugh, 1.35f, -480).Behind(Pic("🐭", 0, 0, 0), .46f, .36f)))],
        [("mei", "And who is this man? He has a moustache.", Photo(Place.Street, WithMoustache(Friend("jun", 0, Pose.Stand, 1.6f, -480)))),
            ("jun", "It's me, your brother! Fox, stop drawing!", Changed(Place.Street, Fox(-560, Pose.Run, 1.2f), WithMoustache(Friend("jun", 230, Pose.Refuse, 1.4f, -430)).Feels(Feeling.Angry)))]);

    // Hair beside hair: three people stand close before us. What comes of the right one fills the stage.
    QuestionPage Beside(string hair, string other, Backdrop where, int side, string said, Node next)
    {
        // Spots 600 wide at steps of 610 leave only 10 between them, so the three stand almost
        // shoulder to shoulder. The parameter hides the outer hair, so each call draws the person
        // it is given.
        Node Close(string hair, float x) => Spot(hair, x, -40, 600, 860, Person(hair, x, Pose.Stand, 1.5f, -640).Meant());
        // Takes the first word in the order of Words that is neither of the two, so a page gets
        // the same third person each time. Words needs at least three different texts, or First
        // throws.
        var third = Words.Select(word => word.Text).First(text => text != hair && text != other);
        // The question is taken from Words, so hair must be one of its texts, or First throws. A
        // side of -1 puts the right person at -610, the other in the middle and the third at 610;
        // 1 turns that round. With 0 all three would stand in one place.
        return new QuestionPage(Words.First(word => word.Text == hair).Question, hair, View(where, 1.7f, 0, 62,
            Close(hair, side * 610), Close(other, 0), Close(third, side * -610)), said).Then(next);
    }

    /// <summary>
    /// Asks for each of the six words once, three times on the left and three times on the right.
    /// In After, words and pictures are paired by position only, so the pictures must keep the
    /// order of Words; Zip stops at the shorter list, and a word without a picture would drop out
    /// silently. The two middle leaves land near the teacher, so they fall to -330 and leave her
    /// face free.
    /// </summary>
    public Node V3() => AskOnPages(Place.Park, "fox",
            Beside("red hair", "blond hair", new(Place.Park), -1,
                "Look! We have the same hair!", View(Place.Park, Mood.Evening, 1.5f, 200, 60,
                Person("red hair", -330, Pose.Wave, 1.3f), Friend("fox", 360, Pose.Cheer, 1.3f, -450))),
            Beside("white hair", "moustache", new(Place.Hills), 1,
                "Baa! Is this her little sister?", View(Place.Meadow, Mood.Snow, 1.4f, 0, 60,
                Person("white hair", -330, Pose.Laugh, 1.3f).Wears(Clothes.Scarf), Friend("🐑", 420, Pose.Cheer, 1.5f, -430).Wears(Clothes.Scarf))),
            Beside("moustache", "beard", new(Place.Restaurant), -1,
                "The soup is gone. His moustache has eaten it!", View(Place.Kitchen, Mood.Evening, 1.5f, 100, 60,
                Person("moustache", -60, Pose.Laugh, 1.45f, -540), Views.LongTable(-330, "#BFE3FF"), Pic("plain-bowl", 430, -230, 330).Floating())),
            Beside("curly hair", "red hair", new(Place.Beach), 1,
                "A bird lives in her hair now!", View(Place.Hills, Mood.Evening, 1.5f, 0, 60,
                Friend("🐦", 0, Pose.Wave, .6f, 170).Floating().Meant(), Person("curly hair", 0, Pose.Shrug, 1.15f).Feels(Feeling.Surprised))),
            Beside("blond hair", "white hair", new(Place.Farm), 1,
                "No, hen! That isn't corn!", View(Place.Farm, Mood.Evening, 1.5f, -200, 60,
                Person("blond hair", -260, Pose.Head, 1.3f).Feels(Feeling.Surprised), Friend("🐔", 560, Pose.Jump, 1.1f, -430).Bobs(-60, 160, .3f).Bobs(-60, 160, 1))),
            Beside("beard", "moustache", new(Place.Snow, Mood.Snow), -1,
                "His beard keeps Mouse warm, too!", View(Place.Snow, Mood.Night, 1.4f, 0, 60,
                Person("beard", 0, Pose.Stand, 1.7f, -680).Feels(Feeling.Surprised).Behind(Pic("🐭", 0, 0, 0), .46f, .36f))))
        .After([.. Words.Select(word => new[] { ("fox", word.Sentence) }).Zip<(string, string)[], Node>(
        [
            View(Place.Hills, 1.5f, 0, 60, Pic("🌬️", -500, 120, 560).Wobbles(6, .3f).Wobbles(6, 1.2f), Person("curly hair", 300, Pose.Stand, 1.35f).Feels(Feeling.Happy)),
            View(Place.Park, 1.5f, 200, 60,
                [Person("red hair", 60, Pose.Explain, 1.35f), .. Enumerable.Range(0, 6).Select(i => Pic("🍂", -640 + i * 260, 640, 190).Moves(-660 + i * 265, i is 2 or 3 ? -330 : i % 2 * 260 - 60, .1f + i * .12f, 1))]),
            View(Place.Farm, 1.5f, -200, 60, Pic("🌽", 430, -60, 700), Person("blond hair", -240, Pose.Point, 1.4f).FacingRight()),
            View(Place.Snow, Mood.Snow, 1.4f, 0, 60, Pic("⛄", 430, -60, 680), Person("white hair", -260, Pose.Explain, 1.4f).Wears(Clothes.Scarf)),
            View(Place.Snow, Mood.Evening, 1.4f, 0, 60, Friend("jun", -520, Pose.Hold, 1.15f, -430).Wears(Clothes.Scarf).Trembles(), Person("beard", 200, Pose.Stand, 1.4f, -470).Feels(Feeling.Content)),
            View(Place.Kitchen, 1.5f, 100, 60, Person("moustache", 0, Pose.Eat, 1.5f, -560, "🍜").Feels(Feeling.Yummy), Views.LongTable(-330, "#BFE3FF"), Pic("💦", 330, 60, 230).Comes(.5f))
        ])]);
}
