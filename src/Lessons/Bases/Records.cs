namespace Kestova.Lessons;

// What lesson content is made of. In each record, entry i of a list of lines belongs with entry i of its clips.

/// <summary>A question with its answer; an optional second line; and what is said after a wrong answer.</summary>
public class Question
{
    public string? _questionText, _extraQuestion;
    public Clip? _questionAudio, _extraAudio;
    public string _answer = "";
    public string? _wrongDescription;
    public Clip? _wrongAudio;
}

/// <summary>A question told in several lines.</summary>
public class BigQuestion
{
    public string[] _questionText = [];
    public Clip?[] _questionAudio = [];
    public string _answer = "";
    public string[] _replayText = [];
    public Clip?[] _replayAudio = [];
}

/// <summary>A card: its face, what answers are compared with, and what is said when it is chosen rightly or wrongly.</summary>
public class Card
{
    public Sprite? _sprite;
    public string _identifier = "";
    public Clip? _audio;
    public string? _description, _rightdescription;
    public Clip? _rightaudio, _wrongaudio;
    public string? _wrongdescription;
}

/// <summary>One turn of a dialogue; it may lead on to the next by itself.</summary>
public class TalkModel
{
    public string[] contentList = [];
    public Clip?[] clipList = [];
    public bool keepPlaying;
}

/// <summary>A subtitle in pieces that show one after the other.</summary>
public class SeparatePhrase
{
    public int sectionIdx;
    public float[] delay = [];
    public string[] content = [];
}

/// <summary>A stop on a way: where, after how long, how fast, how large.</summary>
public class PosList
{
    public Node? _pos;
    public float _delay, _time, _scale;
}

/// <summary>Something to tap: one picture, or several that alternate.</summary>
public class TapItem
{
    public Sprite?[] sprites = [];
    public string _identifier = "";
    public float itemInterval;
    public Clip? wrong_clip, right_clip;
    public string? wrong_answer, right_answer;
}

/// <summary>A spoken count.</summary>
public class Number
{
    public int id;
    public string? description;
    public Clip? clip;
}

/// <summary>A narrated section with the object it shows.</summary>
public class Data
{
    public Node? obj;
    public bool isAutoLoad;
    public string[] txt = [];
    public Clip?[] sound = [];

    /// <summary>What is seen with each line, where that changes.</summary>
    public Node?[] pages = [];
}

/// <summary>Lines with their clips.</summary>
public class FrameModel
{
    public string[] contentList = [];
    public Clip?[] clipList = [];
}

/// <summary>What is said after a right and a wrong number was dialled.</summary>
public class CallResult
{
    public string? right_restxt, wrong_restxt;
    public Clip? right_resAudio, wrong_resAudio;
}
