namespace Brakkel.Tests;

interface IServiceC
{
    string ObjectName { get; }
}
