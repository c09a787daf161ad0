/*
 * Builds three parts around the sleeping cow: V4 is a quiz of yes and no, V5 a search by torch in
 * the dark barn, and V6 a talk that ends with everybody asleep. Each starts from a table of lines
 * and pictures and turns it into the lists its part works with, so text, answer and picture stay
 * in step by position or by name. The small helpers make the barn, the lamp and the views over the
 * fence, and take the pieces that differ. In them the order of pieces decides what covers what.
 */
namespace Kestova.Camps;

// Cow sleeps, and everything lands on her nose. Then it is dark, and she has visitors.
public sealed partial class C1_L21
{
    /// <summary>
    /// The name joins PaintTheBarn to the scenes that stretch this picture, InTheBarn and V5.
    /// </summary>
    const string Boards = "boards of a barn";

    /// <summary>
    /// Runs before other code of the module is used, so the boards have their painter by the time a
    /// barn is built. It relies on nothing that PaintTheSand does.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBarn()
    {
        Sprite.Paint(Boards, 1024, canvas =>
        {
            // This dark ground stays visible only in the gaps between the boards, so it must be
            // filled first.
            Drawn.Fill(canvas, "M 0 0 H 1024 V 1024 H 0 Z", "#7A4A30", "#5A3424");
            // A board is 98 wide and the step is 103, which leaves a gap of 5: the first covers 2
            // to 100, the next starts at 105. The tenth runs to 1027, past the edge, so no gap
            // shows there. Upper and lower colours change in threes and in twos, and a pair
            // returns after six boards.
            for (var i = 0; i < 10; i++)
                Drawn.Fill(canvas, FormattableString.Invariant($"M {i * 103 + 2} 0 h 98 V 1024 h -98 Z"), i % 3 == 1 ? "#E3AC78" : "#D99C66", i % 2 == 0 ? "#B87A4A" : "#AD7044");
            // The beam lies across the boards, so it follows them.
            Drawn.Fill(canvas, "M 0 70 H 1024 V 150 H 0 Z", "#C98B58", "#8A5636");
            // Two braces run from the beam's lower edge at 150 out to the sides. They mirror each
            // other: 1024 - 180 = 844 and 1024 - 250 = 774. Change one and the other has to
            // follow.
            Drawn.Fill(canvas, "M 0 330 L 180 150 H 250 L 0 400 Z M 1024 330 L 844 150 H 774 L 1024 400 Z", "#C98B58", "#8A5636");
        });
    }

    /// <summary>A page between boards, in the colour of its light.</summary>
    static Node InTheBarn(Color light, params IEnumerable<IPiece?> with) => Page(Place.Paper, [Stretched(Boards, 0, 0, 1960, 1120).Lit(light), .. with]);

    /// <summary>A round window; what is outside is counted from its middle.</summary>
    static Node Window(float x, float y, float size, Mood hour, params IEnumerable<IPiece?> outside) => AsOne(
        Oval(x, y, size + 56, size + 56, "#7A4A30", "#55321F"),
        Group("window", x, y, size, size, [new Shape { Oval = true }, new Mask { Radius = size / 2 }, Group("hills", 0, 60, size * 2.4f, size * 1.35f, new Backdrop(Place.Hills, hour)), .. outside]));

    /// <summary>A lamp with its light.</summary>
    static Node Hanging(float x, float y, float size, bool isOn = true)
    {
        var lamp = isOn ? Pic(Light, 0, -size * .3f, size) : Unlit(Light, 0, -size * .3f, size);
        // The lamp is turned upside down, because its picture stands and here it hangs.
        lamp.Scale = new(1, -1);
        // The cord runs from 540 above down to the group's own point, so it leaves the page at the
        // top for a lamp hung at 20 or higher. The glow comes before the lamp to lie behind it,
        // and is left out when the lamp is off.
        return Group("lamp", x, y, 0, 0, Cord("#FFF6D8", 7, new(0, 540), default), isOn ? Pic("soft light", 0, -size * .4f, size * 5.5f) : null, lamp);
    }

    /// <summary>
    /// One table feeds problems, cards, answers and pictures, so these have equal lengths, as Lacks
    /// demands. A new question needs just a new row.
    /// </summary>
    public Node V4()
    {
        // Waits is the picture while the question is open, and Answered the one after the right
        // button. Where the cow is awake at 2.5 she is set at -1065, which is what Asleep gives:
        // -235 - 332 * 2.5. So she doesn't jump between pictures.
        var part = new C1_L21_V4();
        (string Question, bool IsSo, string Right, string Wrong, Node Waits, Node Answered)[] questions =
        [
            ("Is this a kite?", true, "Yes, it is. K is for kite.", "Look again. It can fly!",
                Evening(Asleep(), Pic(Kite, 200, 250, 400)),
                Evening(Asleep(), Friend("pip", 10, Pose.Cheer, .55f, 130), Pic(Kite, 200, 330, 260).Moves(260, 390, 0, 1))),
            ("Is this an M?", true, "Yes, it is. M is for milk.", "Look again. M is for milk.",
                FromNear(Mood.Evening, Asleep(1.9f), Pic("walking letter M", 0, 270, 380)),
                FromNear(Mood.Evening, Asleep(1.9f).WithMoustache(), Pic("walking letter M", -110, 270, 380).Bobs(0, 60, .1f), Pic("glass of milk", 140, 220, 250).Comes(.1f))),
            ("Is this a light?", false, "No, it isn't. It's an orange!", "Look again. It's good to eat.",
                UnderTheMoon(Asleep(), Pic(Orange, -150, 260, 260)),
                UnderTheMoon(Asleep(), Friend("fox", 320, Pose.Eat, .85f, -290, Orange))),
            ("Is this an O?", false, "No, it isn't! It's an L.", "Look again. An O is round.",
                FromNear(Mood.Night, Asleep(1.9f).FacingRight(), Pic("walking letter L", 190, 330, 330).Turned(-14)),
                FromNear(Mood.Night, Pic("soft light", -170, 330, 1500), Asleep(1.9f).FacingRight(), Pic("walking letter L", 190, 330, 330).Turned(-14).Wobbles(12, .2f), Pic(Light, -170, 370, 260))),
            ("Is this milk?", true, "Yes, it is. Thank you, Cow!", "Look again. It's white, and it comes from a cow.",
                InTheBarn("#A08AD8", Cow(0, -560, 1.5f, Pose.Hold).Gets("glass of milk", 0).Feels(Feeling.Asleep), Straw("#B0A4E0")),
                InTheBarn("#A08AD8", Cow(-130, -560, 1.5f, Pose.Hold).Feels(Feeling.Asleep), Friend("🐈", 290, Pose.Hold, 1.5f, -330, "glass of milk"), Straw("#B0A4E0"))),
            ("Is this a K?", false, "No, it isn't! It's an N.", "Look again. K is for kite.",
                FromNear(Mood.Night, OnHerNose(Asleep(2.5f), "walking letter N")),
                // Away goes all that the wind has brought.
                FromNear(Mood.Night, Cow(140, -1065, 2.5f).Feels(Feeling.Sneezes), Pic("💨", -330, -60, 420),
                    Pic("walking letter N", -160, -40, 420).Moves(-560, 260, 0, .5f).Turns(50, 0, .5f),
                    Pic(Orange, -160, -40, 170).Moves(-330, 390, 0, .5f), Pic(Kite, -160, -40, 260).Moves(-800, 20, 0, .5f))),
            ("Is this an O?", true, "Yes, it is. O is for orange.", "Look again. It's round!",
                InTheMorning(Cow(0, -850, 1.7f).Looks(0, -8), Pic("walking letter O", 0, 205, 320)),
                InTheMorning(Cow(0, -850, 1.7f).Feels(Feeling.Laughs), Pic("walking letter O", 0, 205, 320), Pic(Orange, 0, 420, 170).Wobbles(20, .2f, .3f))),
            ("Is this a nose?", false, "No, it isn't. It's a light!", "Look again. You can turn it on.",
                FromNear(Mood.Day, OnHerNose(Cow(0, -1065, 2.5f), Light, .62f)),
                FromNear(Mood.Day, Pic("soft light", 0, 0, 1900), OnHerNose(Cow(0, -1065, 2.5f).Feels(Feeling.Surprised), Light, .62f))),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Question))];
        // Text and sound come from the same string, so they can't drift apart. An empty Right
        // would send ClickRight straight to the next question, and an empty Wrong would leave only
        // the sign.
        part.cards = [.. questions.Select(q => new Card
        {
            _rightdescription = q.Right,
            _rightaudio = Spoken(q.Right),
            _wrongdescription = q.Wrong,
            _wrongaudio = Spoken(q.Wrong),
        })];
        // These numbers are places in yesNoBtns: 0 is yes and 1 is no. For "Is this a light?" IsSo
        // is false, so the answer is 1 and ClickItem(1) counts as right.
        part.answersList = [.. questions.Select(q => q.IsSo ? 0 : 1)];
        // OnceAnswered shows child 0 until a right sign is on and then child 1, so Waits must come
        // before Answered. TellQuestion hides the signs again, and so the next thing starts with
        // its first picture.
        part.itemsList = [.. questions.Select(q => Later(Group("thing", 0, 0, World.Width, World.Height, new OnceAnswered(), q.Waits, q.Answered)))];
        // Later leaves the things hidden, so the first is shown by hand and there is a picture
        // before TellQuestion picks one.
        part.itemsList[0].Show();
        // The order of the buttons, the number each one passes and the values in answersList must
        // agree. ClickItem uses the number to find the button as well as to compare the answer.
        part.yesNoBtns =
        [
            AnswerButton("Yes, it is.", -725, -250, 400, 150, Color.Green).Calls(part.ClickItem, 0),
            AnswerButton("No, it isn't.", 725, -250, 400, 150, Color.Orange).Calls(part.ClickItem, 1),
        ];
        // The buttons come last and lie over the pictures. The things have to be within the part's
        // scene, because OnceAnswered looks upwards for the part.
        return Scene(part, [new Backdrop(Place.Farm, Mood.Evening), .. part.itemsList, .. part.yesNoBtns]);
    }

    // It stands on the fence and is off.
    static Node Unlit(Sprite thing, float x, float y, float size) => Pic(thing, x, y, size).Lit("#C9CCE8");

    /// <summary>Her chin lies on the fence.</summary>
    static Node Asleep(float size = 1.7f) => Cow(0, -235 - 332 * size, size).Feels(Feeling.Asleep);

    /// <summary>
    /// The rail follows the others so that it passes in front of the cow. Asleep lowers her as she
    /// grows, which keeps her chin at the same height: size 1.7 gives -799.4.
    /// </summary>
    static Node Evening(params IEnumerable<IPiece?> who) => View(Place.Farm, Mood.Evening, 1.4f, -250, 120, [.. who, Rail(-290)]);

    /// <summary>
    /// The moon comes before the others and so stands behind them; the rail is at the same height
    /// as in Evening.
    /// </summary>
    static Node UnderTheMoon(params IEnumerable<IPiece?> who) => View(Place.Farm, Mood.Night, 1.7f, 560, 160, [Pic("🌕", -60, 130, 760), .. who, Rail(-290)]);

    static Node InTheMorning(params IEnumerable<IPiece?> who) => View(Place.Farm, 1.2f, 180, 60, [Pic("🌞", -560, 260, 260), .. who, Rail(-290)]);

    /// <summary>
    /// Used with larger cows, 1.9 or 2.5, so the rail is enlarged too and would look too thin
    /// without it.
    /// </summary>
    static Node FromNear(Mood hour, params IEnumerable<IPiece?> who) => View(Place.Farm, hour, 2.2f, -700, 260, [.. who, Rail(-330).Sized(1.3f).At(0, 70)]);

    // It is dark in the barn. Whatever is found has a friend, and with the last thing it is day.
    public Node V5()
    {
        // Five things are asked for by a line; the egg has none and only lies there. The names
        // under Placed have to match the words, and each is followed by x, y and size.
        var search = By(new LightAtTheEnd(), () => SearchWithTorch([.. Words.Asking(
            ("kite", "K, k! It has a string. It flies in the wind."),
            ("light", "L, l! I can't see you. Turn it on!"),
            ("milk", "M, m! It's white, and the cat drinks it."),
            ("nose", "N, n! Cow can smell with it."),
            ("orange", "O, o! It's sweet, and Fox wants to eat it.")), new("egg", "🥚")], Place.Farm)).Placed(
            ("egg", -260, -195, 210),
            ("kite", 700, 270, 340),
            ("light", -130, 260, 240),
            ("milk", 560, -165, 260),
            ("nose", 110, -165, 440),
            ("orange", -560, -185, 240));
        // Planks and stools hold up what Placed has set down: the kite's lower edge is 270 - 170 =
        // 100 and its plank's top 85 + 18 = 103. Move a thing and its support must move too.
        search.Lying(AsOne(Plank(-130, 132, 300, 30), Plank(640, 85, 680, 36), Near("stool", 560, -390, 330), Near("stool", -560, -390, 300)));
        // One sheet for each of the five questions, the first by far the darkest: C0 covers about
        // 75 percent, 60 about 38 and 30 about 19. The big step comes between the first and second
        // sheets, where the list for the lit lamp below also changes from an empty piece to a
        // shining one. Keep both lists five long and in step.
        search.Lying(Named("darkness", WithEachQuestion(new[] { "C0", "60", "50", "40", "30" }.Select(dark => Box(0, 0, 1960, 1120, 0, $"#1A1640{dark}")))));
        // The boards fill the whole page and would hide the planks and stools if laid over them,
        // so the order of the three Lying calls matters.
        search.Lying(AsOne(Stretched(Boards, 0, 0, 1960, 1120), Window(-600, 210, 360, Mood.Day)));
        search.Add(Straw("#C4B8E6"));
        // Once it is on, the lamp stays on.
        search.Add(WithEachQuestion([AsOne(), .. Enumerable.Range(0, 4).Select(_ => AsOne(Glow(-130, 260, 1100), Pic(Light, -130, 260, 240).Shining()))]));
        // The lens is added after the straw and the lamp, and handed to the scratch part as its
        // right. Without a ScratchPart on the search this line would throw.
        search.Get<ScratchPart>()!.right = search.Add(Lens.Of(1.6f)).With(new AtTheFinger());
        // Each friend belongs to a thing that has its own scale, and dividing 1 by that scale
        // cancels it: a thing at 2 gets a friend at .5, which shows at its own size. So Placed
        // must have run before this, and the scale can't be zero. The egg has no friend, as nobody
        // asks for it.
        return search.InTheLight([.. new (string Who, Node Does)[]
        {
            ("kite", Friend("pip", -260, Pose.Wave, .55f, -167).Feels(Feeling.Happy)),
            ("light", AsOne(Pic("soft light", 0, 0, 1500), Pic("🦋", 110, 90, 90).Bobs(-60, 40, 0, .8f), Pic("🦋", -90, 130, 70).Bobs(50, -60, .3f, .8f))),
            ("milk", Friend("🐈", 230, Pose.Laugh, .9f, -240)),
            ("nose", Pic("🦋", -60, 190, 110).Bobs(-30, 40, .2f, .6f)),
            ("orange", Friend("fox", -210, Pose.Beg, .95f, -260).Feels(Feeling.Hungry).Looks(6, -8)),
        }.Select(found => (found.Who, Group("friend", 0, 0, 0, 0, found.Does).Sized(1 / search[found.Who].Scale.X)))]);
    }

    /// <summary>
    /// Each row is one turn of the talk: the speaker with a feeling, the line, and the page that
    /// goes with it.
    /// </summary>
    public Node V6()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("🐮 surprised", "Moo! Who is there?", InTheBarn("#A08AD8",
                Pic("soft light", 380, 60, 1700),
                ShadowOf(Doing("pip", Pose.Cheer), 800).At(200, 10),
                ShadowOf(Doing("fox", Pose.Cheer), 1000).At(620, 90),
                Cow(-520, -560, 1.3f, Pose.Ears).FacingRight().Feels(Feeling.Surprised).Looks(8, 0),
                Straw())),
            ("pip happy", "It's me, Pip! I have a kite.", InTheBarn("#C79AD0",
                Window(300, 130, 760, Mood.Night,
                    Pic("🌕", -230, 200, 130),
                    Pic(Kite, 190, 190, 300).Wobbles(7, .2f, .4f),
                    Friend("pip", -40, Pose.Wave, 1.05f, -440)),
                Cow(-560, -620, 1.3f).FacingRight().Looks(8, -6),
                Straw())),
            // She sees herself in the water.
            ("🐮 surprised", "And I have it on my nose!", Page(Place.Paper,
                AsOne(InRows(16, 2, 940, 150).Select(at => Near("wheat", at.X, at.Y, 1240))),
                Oval(0, 40, 1240, 900, "#8A5636", "#5A3424"),
                Group("water", 0, 40, 1120, 800, new Shape { Oval = true, Color = "#8FDCF2", Bottom = "#3E9FD0" }, new Mask { Radius = 400 },
                    Cow(120, -960, 2.1f).Feels(Feeling.Surprised).Looks(-8, 6), Pic(Kite, -250, -110, 420),
                    Oval(0, 0, 1120, 800, "#4FB8E050"),
                    Stroke("M -420 -150 Q -330 -190 -240 -150 M 260 180 Q 350 140 440 180 M 250 -210 Q 320 -240 390 -210", 12, "#FFFFFFB0")),
                Friend("pip", 780, Pose.Mouth, 1, -600).Looks(-8, 0))),
            ("fox shy", "Do you like oranges, Cow?", InTheBarn("#F0B884",
                Window(60, 230, 330, Mood.Evening),
                Cow(-560, -560, 1.35f).FacingRight().Feels(Feeling.Hungry).Looks(6, 8),
                Friend("fox", 560, Pose.Shrug, 1.35f, -520).Feels(Feeling.Shy).Looks(-8, 4),
                Straw(),
                Pic(Orange, 330, 60, 180).Moves(30, -250, .2f, .8f).Turns(400, .2f, .8f),
                Pic(Orange, 250, -290, 210),
                Pic(Orange, 60, -200, 200).Moves(-240, -280, .2f, .8f).Turns(300, .2f, .8f))),
            ("🐮 yummy", "Yes, I do! Do you like milk?", InTheBarn("#FFD09A",
                Friend("fox", 560, Pose.Mouth, 1.1f, -330).Feels(Feeling.Hungry).Looks(-8, 0),
                Cow(-330, -620, 1.6f, Pose.Eat).Gets(Orange, 0).Does(Pose.Eat, .1f).Round(.8f).FacingRight().Feels(Feeling.Chews),
                Straw(),
                Pic("🪣", 420, -230, 560),
                Oval(420, -60, 330, 70, Color.White, "#E4E8F4"))),
            ("fox yummy", "Yes, I do! Yum!", InTheBarn("#FFDCA8",
                Hanging(-560, 420, 200),
                Friend("fox", 0, Pose.Hold, 1.9f, -720, "glass of milk").WithMoustache().Feels(Feeling.Yummy),
                Straw(),
                Pic("🪣", -640, -220, 400).Turned(84),
                Friend("🐈", 640, Pose.Laugh, 1.1f, -340))),
            ("pip", "Good night, Cow! Turn off the light!", InTheBarn("#D89A8C",
                Hanging(160, 330, 240).Wobbles(12, 1, .3f),
                Cow(-400, -560, 1.35f, Pose.Shout).FacingRight().Looks(6, -8),
                Pic("💨", 10, 150, 230).Mirrored().Comes(.8f),
                Friend("pip", 620, Pose.Hush, 1.3f, -560),
                Straw())),
        ];
        var part = new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] };
        // A line that ends with a question mark keeps playing, which here holds for three of the
        // seven: "Who is there?", "oranges, Cow?" and "like milk?". The test looks at the very
        // last character, so a space after the mark would switch it off.
        foreach (var (turn, said) in part.talks.Zip(talk)) turn.keepPlaying = said.Line.EndsWith('?');
        // The pages are in the order of the turns, one for each. EndFrame follows them and starts
        // hidden.
        return Scene(part, [.. talk.Select(said => said.Page), Later("EndFrame", InTheBarn("#5A52A0",
            Window(360, 220, 420, Mood.Night, Pic("🌕", 40, 60, 150)),
            Friend("fox", 480, Pose.Stand, 1.1f, -560).Feels(Feeling.Asleep),
            Cow(-160, -640, 1.5f).Feels(Feeling.Asleep),
            Friend("pip", -60, Pose.SitOnTheGround, .7f, 190).Feels(Feeling.Asleep),
            Pic("💤", -520, 200, 190),
            Straw("#8A80D0")))]).Speaks("🐮", with: "bear");
    }

    /// <summary>
    /// Four sheaves in rows of two, 940 apart; each is 1240 wide, so neighbours overlap by 300 and
    /// leave no hole. Without a light they are lit white. Put it after whoever should stand behind
    /// the straw.
    /// </summary>
    static Node Straw(Color? light = null) => AsOne(InRows(4, 2, 940, 90, 0, -430).Select(at => Near("wheat", at.X, at.Y, 1240).Lit(light ?? Color.White)));
}
